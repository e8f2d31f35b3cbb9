/*
 * Gives the stages a left-aligned text style of a chosen size.
 */
using Vubi.Runtime.Letters;

namespace Vubi.Course.Stages;

static class Words
{
    public static TextStyle Left(float size) => new(size, Across.Left);
}
