namespace Engine;

/// <summary>An emitter of a playing effect: where its particles are drawn, and how many it has created.</summary>
struct Stream(Emitter nature, Sheet sheet, bool staysOn)
{
    internal readonly Emitter Nature = nature;
    internal readonly Sheet Sheet = sheet;

    /// <summary>True when the particles move with the effect's object.</summary>
    internal readonly bool StaysOn = staysOn || !nature.Flies;

    /// <summary>Resolution factor of its pictures, rounded to powers of two so that few sizes are cached.</summary>
    internal readonly float Sharpness = MathF.Pow(2, MathF.Round(MathF.Log2(MathF.Max(.1f, nature.Big.Most * nature.Size.Max(key => key.Value)))));

    /// <summary>Place in a group of streams that differ only in their pictures and share the directions, and the size of the group.</summary>
    internal int Turn, Turns = 1;

    internal int Made;

    /// <summary>Whether another stream starts its particles in the same places and directions.</summary>
    internal readonly bool IsLike(in Stream other) =>
        (Sheet, Nature.At, Nature.From, Nature.Area, Nature.Aim, Nature.Every) == (other.Sheet, other.Nature.At, other.Nature.From, other.Nature.Area, other.Nature.Aim, other.Nature.Every);
}
