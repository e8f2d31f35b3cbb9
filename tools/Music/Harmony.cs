/// <summary>Reads a score as a music teacher would, and names what may sound wrong.</summary>
static class Harmony
{
    public static IEnumerable<string> Doubts(Score score)
    {
        // WrittenOver is set only for pitches spelled out while a chord is known, so slides and
        // notes taken from the chord are not judged.
        var written = score.Notes.Where(note => note.WrittenOver != null).ToList();
        foreach (var note in written)
        {
            var chord = note.WrittenOver!;
            var isLong = note.End - note.Start > 0.45;
            // Eleven semitones up is the semitone below, an octave higher.
            var rubs = chord.Has(note.Pitch + 11);
            if (!chord.Has(note.Pitch) && isLong && (rubs || note.Beat % 2 == 1))
                yield return $"{Place(note)} over {chord.Name}";
        }
        foreach (var (a, b) in written.SelectMany(a => written.Where(b => b.Pitch < a.Pitch).Select(b => (a, b))))
        {
            // Negative when the two notes don't overlap.
            var together = Math.Min(a.End, b.End) - Math.Max(a.Start, b.Start);
            // The query keeps only b below a, so this is 0 to 11: pitches 73 and 60 differ by 13
            // and give 1.
            var interval = (a.Pitch - b.Pitch) % 12;
            if (together > 0.2 && interval is (1 or 11) || together > 0.01 && a.Start == b.Start && interval == 2)
                yield return $"{Place(a)} against {Pitch.Name(b.Pitch)}";
        }

        string Place(Note note) => $"{score.Name}, bar {note.Bar}, beat {note.Beat:0.#}: {note.Part.Instrument} {Pitch.Name(note.Pitch)}";
    }
}
