namespace Gaming.FunctionalExtensions;

/// <summary>The value of a call that answers nothing.</summary>
public sealed class Unit
{
    Unit() { }

    public static Unit Instance { get; } = new();

    public override string ToString() => "()";
}
