namespace Engine;

/// <summary>One emitter of a playing effect: where its particles are drawn, and how many it has made.</summary>
struct Stream(Emitter nature, Sheet sheet, bool staysOn)
{
    internal readonly Emitter Nature = nature;
    internal readonly Sheet Sheet = sheet;

    /// <summary>Its particles keep to the effect's object when that moves.</summary>
    internal readonly bool StaysOn = staysOn || !nature.Flies;

    /// <summary>For which size its pictures are drawn: a few steps, so that few are kept.</summary>
    internal readonly float Sharpness = MathF.Pow(2, MathF.Round(MathF.Log2(MathF.Max(.1f, nature.Big.Most * nature.Size.Max(key => key.Value)))));

    /// <summary>Streams that only differ in their pictures share directions and places.</summary>
    internal int Turn, Turns = 1;

    internal int Made;

    /// <summary>Whether another one flies from the same place in the same way.</summary>
    internal readonly bool IsLike(in Stream other) =>
        (Sheet, Nature.At, Nature.From, Nature.Area, Nature.Aim, Nature.Every) == (other.Sheet, other.Nature.At, other.Nature.From, other.Nature.Area, other.Nature.Aim, other.Nature.Every);
}
