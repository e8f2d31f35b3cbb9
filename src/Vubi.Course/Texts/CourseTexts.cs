namespace Vubi.Course.Texts;

/// <summary>Everything the course teaches and reads, from content/course. Loaded once; a mistake in it names its file and line.</summary>
public sealed class CourseTexts
{
    public const int Lessons = 33;

    readonly IReadOnlyList<LessonLetters> letters;
    readonly IReadOnlyList<IReadOnlyList<TimedText>> words;
    readonly IReadOnlyList<IReadOnlyList<TimedText>> sentences;

    /// <param name="folder">content/course.</param>
    public CourseTexts(string folder)
    {
        var timing = Path.Combine(folder, "timing");
        letters = LessonLetters.Read(Path.Combine(folder, "letters.txt"));
        words = TimedText.Read(Path.Combine(folder, "words.txt"), timing, day: 2, Lessons);
        sentences = TimedText.Read(Path.Combine(folder, "sentences.txt"), timing, day: 3, Lessons);
        LetterTimes = new LetterTimes(Path.Combine(timing, "letters.txt"));
        Chapters = Chapter.Read(Path.Combine(folder, "chapters.txt"), timing, Lessons + 1, Lessons + 3);
    }

    /// <summary>When the letters of the syllables light up.</summary>
    public LetterTimes LetterTimes { get; }

    /// <summary>Chapters 34 to 36.</summary>
    public IReadOnlyList<Chapter> Chapters { get; }

    public LessonLetters Letters(int lesson) => letters[lesson - 1];

    /// <summary>The words of day 2.</summary>
    public IReadOnlyList<TimedText> Words(int lesson) => words[lesson - 1];

    /// <summary>The sentences of day 3.</summary>
    public IReadOnlyList<TimedText> Sentences(int lesson) => sentences[lesson - 1];
}
