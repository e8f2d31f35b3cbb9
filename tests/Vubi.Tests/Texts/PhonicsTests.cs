/*
 * Checks how spelling becomes sounds, first for whole words and then for syllables with their
 * recordings.
 */
using Vubi.Course.Texts;

namespace Vubi.Tests.Texts;

public class PhonicsTests
{
    /// <summary>
    /// There is one sound for each written letter, and a silent one gets h: the eight letters of
    /// "guitarra" give g h i t a rr h a, with h for the u and the second r.
    /// </summary>
    [Theory]
    [InlineData("casa", "k a s a")]
    [InlineData("cena", "s e n a")]
    [InlineData("queso", "k h e s o")]
    [InlineData("guitarra", "g h i t a rr h a")]
    [InlineData("pingüino", "p i n g u i n o")]
    [InlineData("gelatina", "j e l a t i n a")]
    [InlineData("honra", "h o n rr a")]
    [InlineData("rey", "rr e i")]
    [InlineData("yoyo", "y o y o")]
    [InlineData("llave", "y h a b e")]
    [InlineData("chocó", "ch h o k o")]
    [InlineData("mexicano", "m e j i k a n o")]
    [InlineData("éxito", "e ks i t o")]
    [InlineData("kiwi", "k i u i")]
    [InlineData("zapato", "s a p a t o")]
    public void Each_letter_sounds_as_in_its_word(string word, string sounds) =>
        Assert.Equal(sounds, string.Join(' ', Phonics.Letters(word)));

    /// <summary>
    /// Here the silent u of "que" is left out, while the h of "ha" stays as a part but not in the
    /// name of the whole.
    /// </summary>
    [Theory]
    [InlineData("que", "k e", "ke")]
    [InlineData("ha", "h a", "a")]
    [InlineData("cha", "ch a", "cha")]
    [InlineData("güe", "g u e", "gue")]
    [InlineData("gue", "g e", "ge")]
    [InlineData("ara", "a r a", "ara")]
    public void A_syllable_is_put_together_from_its_sounds(string syllable, string parts, string whole)
    {
        Assert.Equal(parts, string.Join(' ', Phonics.Parts(syllable)));
        Assert.Equal($"sounds/{whole}", Speech.OfSyllable(syllable).Recording);
    }
}
