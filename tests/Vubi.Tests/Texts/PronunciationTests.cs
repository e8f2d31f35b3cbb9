/*
 * Checks the way from Spanish text to what the voice engine reads. Pronunciation.OfText splits a
 * text into sentences, these into phrases, words, syllables and phones, and Labels.Of makes one
 * label for each phone with its surroundings. The first test writes the phones out with Write to
 * compare them at a glance; its texts must be a single sentence each, as Single throws otherwise.
 */
using Vubi.Voices;

namespace Vubi.Tests.Texts;

public class PronunciationTests
{
    /// <summary>A dot parts syllables, ' stands before the stressed one, | is a pause.</summary>
    [Theory]
    [InlineData("mamá", "ma.'ma")]
    [InlineData("pingüino", "pin.'gwi.no")]
    [InlineData("guitarra", "gi.'ta.rra")]
    [InlineData("El rey México y su reina", "el 'rrej 'me.xi.ko i su 'rrej.na")]
    [InlineData("Vaca, uva; la vaca", "'ba.ka | 'u.bha | la 'bha.ka")]
    [InlineData("un dado, el dado, mi dado", "un 'da.dho | el 'da.dho | mi 'dha.dho")]
    [InlineData("Abre el cuaderno", "'a.bre el kwa.'dher.no")]
    [InlineData("examen de xilófono", "ek.'sa.men de si.'lo.fo.no")]
    [InlineData("muy ruidoso, ciudad", "'mwi rrwi.'dho.so | sju.'dhad")]
    [InlineData("Lleva ya el yoyo", "'ye.bha 'ya el 'yo.yo")]
    [InlineData("queso con honra", "'ke.so kon 'on.rra")]
    [InlineData("bahía, poeta, niño", "ba.'i.a | po.'e.ta | 'ni.nio")]
    [InlineData("pequeña huella", "pe.'ke.nia 'we.ya")]
    public void Spanish_is_said_as_in_Latin_America(string text, string said) =>
        Assert.Equal(said, Write(Pronunciation.OfText(text).Single()));

    /// <summary>
    /// Both of the last two sentences have question marks, but "Quién" already tells that the third
    /// is a question, so only the second one rises.
    /// </summary>
    [Fact]
    public void Only_a_question_without_a_question_word_rises() =>
        Assert.Equal([false, true, false], Pronunciation.OfText("¡Hola! ¿Vamos a leer? ¿Quién viene?").Select(sentence => sentence.Asks));

    /// <summary>The trained voice only understands labels of exactly this form.</summary>
    [Fact]
    public void The_engine_is_told_where_each_phone_stands() =>
        Assert.Equal(
            "b^a-m+o=s@1_3/A:1_2/B:0-3@2-1&2-4#2-2$1-3;o/C:0+1/D:content_1/E:content+2@1+3&1+1#0+2/F:prep_1/G:2_2/H:5=3^2=1|s/I:0=0/J:7+5-2/K:1_0/L:3_3/M:a#a#x$a#x&x",
            Labels.Of(Pronunciation.OfText("¡Muy bien, vamos a leer!").Single())[11]);

    /// <summary>
    /// Works from the outside in, one separator for each level: "mamá" has the syllables ma and ma,
    /// the second stressed, and gives ma.'ma. Phones are joined without any separator.
    /// </summary>
    static string Write(Sentence sentence) =>
        string.Join(" | ", sentence.Phrases.Select(phrase => string.Join(' ', phrase.Words.Select(word =>
            string.Join('.', word.Syllables.Select(syllable => (syllable.Stressed ? "'" : "") + string.Concat(syllable.Phones)))))));
}
