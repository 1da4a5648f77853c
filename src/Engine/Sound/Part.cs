namespace Engine;

/// <summary>Creates the notes of one instrument in one section.</summary>
sealed class Part(Piece piece, Instrument instrument, List<Chord> chords, Random random, List<Note> notes, double start, double length)
{
    const double Hair = .001;

    double _time, _force = .55;
    int _lowest = 48, _sounding;

    /// <summary>Adds the notes and returns their length in seconds. With chords, the pattern repeats until the section ends.</summary>
    internal double Play(List<string> words)
    {
        if (words is ["scatter", ..]) return Scatter(words);
        if (words.Count == 0) throw new FormatException("nothing to play");
        for (var i = 0; i < words.Count || chords.Count > 0 && _time < length - piece.Step / 2; i++)
        {
            Play(words[i % words.Count], 0);
            if (i >= words.Count && _time == 0) throw new FormatException("neither a note nor a rest");
        }
        return chords.Count == 0 || _time < length + piece.Step / 2 ? _time : throw new FormatException("longer than the chords");
    }

    double Scatter(List<string> words)
    {
        if (words.Count < 3 || !int.TryParse(words[1], out var count)) throw new FormatException("scatter needs a number and what to play");
        for (; count > 0; count--)
        {
            (_time, _force) = (random.NextDouble() * length, .2 + .4 * random.NextDouble());
            Play(words[random.Next(2, words.Count)], random.NextDouble() * 1.6 - .8);
        }
        return length;
    }

    void Play(string word, double pan)
    {
        if (word == "|") CheckBar();
        else if (Force(word) is { } force) _force = force;
        else if (word[^1] == ':') _lowest = Chord.Pitch(word[..^1]);
        else
        {
            var parts = word.Split(',');
            foreach (var part in parts) Sound(part, part == "--" ? length - _time : piece.Step / parts.Length, pan);
        }
    }

    static double? Force(string word) => word switch { "pp" => .18, "p" => .32, "mp" => .55, "mf" => .75, "f" => 1, _ => null };

    void CheckBar()
    {
        var steps = _time / piece.Step;
        if (Math.Abs(Math.IEEERemainder(steps, piece.Settings.Number("bar", 8))) > .01) throw new FormatException($"bar line after step {steps:0.##}");
    }

    void Sound(string word, double seconds, double pan)
    {
        if (word is "-" or "--")
        {
            for (var i = notes.Count - _sounding; i < notes.Count; i++) notes[i] = notes[i] with { Length = notes[i].Length + seconds };
            _time += seconds;
            return;
        }
        _sounding = 0;
        if (word == "*")
        {
            for (var degree = 0; degree <= 4; degree += 2) Add([_lowest + (Tone(degree) - _lowest) % 12], seconds, pan);
        }
        else if (word != ".")
        {
            foreach (var tone in word.Split('+'))
                Add([.. tone.Split('~').Select(pitch => char.IsDigit(pitch[0]) ? Tone(int.Parse(pitch) - 1) : Chord.Pitch(pitch))], seconds, pan);
        }
        _time += seconds;
    }

    // Places low notes at the left and high ones at the right.
    void Add(double[] pitches, double seconds, double pan)
    {
        var at = start + _time + _sounding++ * piece.Settings.Number("roll", 0) + random.NextDouble() * piece.Settings.Number("human", 0);
        var force = _force * (piece.Settings.Has("human") ? .85 + .15 * random.NextDouble() : 1);
        notes.Add(new(instrument, at, seconds, pitches, force, Math.Clamp(pan + (pitches[0] - 72) / 100, -.9, .9), (uint)random.Next()));
    }

    double Tone(int degree)
    {
        var end = 0.0;
        foreach (var chord in chords)
            if (_time < (end += chord.Seconds) - Hair) return chord.Tone(degree, _lowest);
        throw new FormatException("no chord here");
    }
}
