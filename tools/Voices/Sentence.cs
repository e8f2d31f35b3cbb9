namespace Vubi.Voices;

/// <summary>What is said in one breath, up to . ! ? : or …</summary>
/// <param name="Phrases">The parts between short pauses.</param>
/// <param name="Asks">Whether the voice rises at the end, as only a question without a question word does.</param>
sealed record Sentence(IReadOnlyList<Phrase> Phrases, bool Asks = false);

sealed record Phrase(IReadOnlyList<Word> Words)
{
    public int Syllables => Words.Sum(word => word.Syllables.Count);
}

/// <param name="Class">What kind of word it is: the little ones are said in passing.</param>
sealed record Word(string Class, IReadOnlyList<Syllable> Syllables)
{
    public const string Content = "content";
}

sealed record Syllable(IReadOnlyList<string> Phones, bool Stressed)
{
    public string Vowel => Phones.FirstOrDefault(Pronunciation.IsVowel, "x");
}
