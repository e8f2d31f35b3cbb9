namespace Vubi.Course.Shell;

static class Age
{
    /// <summary>Whole years, by the mean length of a year: on a birthday itself it may still be one less.</summary>
    public static int Years(DateTime birth, DateTime now) => (int)((now - birth).TotalDays / 365.25);
}
