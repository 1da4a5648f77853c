namespace Engine;

/// <summary>The reverb of a small wooden room, made of eight delays that feed each other.</summary>
sealed class Room
{
    /// <summary>Seconds until an echo has faded by 60 dB.</summary>
    const double Seconds = 1.3;

    const int Mask = 4095;

    static readonly int[] _delays = [631, 887, 1151, 1433, 1723, 2017, 2311, 2593];
    static readonly int[] _smears = [113, 263, 571, 127, 277, 593];
    static readonly float[] _gains = [.. _delays.Select(delay => (float)Math.Pow(10, -3 * delay / Seconds / Recording.Rate))];

    readonly float[][] _echoes = [.. _delays.Select(_ => new float[Mask + 1])], _smeared = [.. _smears.Select(_ => new float[Mask + 1])];
    readonly float[] _heard = new float[8];
    int _time;

    /// <summary>Adds the reverb of the wet samples to the dry ones. In a loop, the reverb of the end continues at the beginning.</summary>
    internal void AddTo(SampleBuffer dry, SampleBuffer wet, bool loops)
    {
        for (var i = loops ? Math.Max(0, wet.Length - 2 * Recording.Rate) : wet.Length; i < wet.Length; i++) Next(wet.Left[i], wet.Right[i]);
        for (var i = 0; i < wet.Length; i++)
        {
            var (left, right) = Next(wet.Left[i], wet.Right[i]);
            dry.Left[i] += left;
            dry.Right[i] += right;
        }
    }

    (float Left, float Right) Next(float left, float right)
    {
        _time++;
        for (var i = 0; i < 3; i++) (left, right) = (Smear(i, left), Smear(i + 3, right));
        var (heard, sum) = (_heard, 0f);
        for (var i = 0; i < heard.Length; i++) sum += heard[i] += .55f * (_echoes[i][(_time - _delays[i]) & Mask] * _gains[i] - heard[i]);       // walls swallow the high tones
        for (var i = 0; i < heard.Length; i++) _echoes[i][_time & Mask] = heard[i] - sum / 4 + (i % 2 == 0 ? left : right);
        return (heard[0] - heard[2] + heard[4] - heard[6], heard[1] - heard[3] + heard[5] - heard[7]);
    }

    // An all-pass filter: spreads a click over time and keeps the level of all pitches.
    float Smear(int i, float input)
    {
        var smeared = _smeared[i];
        var late = smeared[(_time - _smears[i]) & Mask];
        var output = late - .6f * input;
        smeared[_time & Mask] = input + .6f * output;
        return output;
    }
}
