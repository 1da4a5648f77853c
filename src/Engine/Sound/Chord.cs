namespace Engine;

/// <summary>A chord such as "Am" or "Gsus", and its length.</summary>
readonly record struct Chord(string Name, double Seconds)
{
    /// <summary>The pitch of a degree of the chord's scale, counted from 0. The root is the first one at or above the lowest note.</summary>
    internal double Tone(int degree, int lowest)
    {
        var letters = Name.Length > 1 && Name[1] is '#' or 'b' ? 2 : 1;
        var (root, kind) = (Pitch(Name[..letters] + "0"), Name[letters..]);
        var minor = kind.StartsWith('m') && !kind.StartsWith("maj", StringComparison.Ordinal);
        ReadOnlySpan<int> scale = [0, 2, kind == "sus" ? 5 : minor ? 3 : 4, 5, 7, 9, kind == "7" || minor ? 10 : 11];
        return lowest + (root - lowest % 12 + 12) % 12 + scale[degree % 7] + degree / 7 * 12;
    }

    /// <summary>Converts a note such as "C5", "F#4" or "Bb3" to its number in half tones.</summary>
    internal static int Pitch(string note)
    {
        var letter = "C D EF G A B".IndexOf(note[0]);
        var sharp = note.Length < 2 ? 0 : note[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        if (letter < 0 || note[0] == ' ' || !int.TryParse(note.AsSpan(sharp == 0 ? 1 : 2), out var octave)) throw new FormatException($"'{note}' is no note");
        return 12 * octave + 12 + letter + sharp;
    }
}
