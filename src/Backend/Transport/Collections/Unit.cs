namespace Gaming.FunctionalExtensions;

/// <summary>Result type for calls without a result.</summary>
public sealed class Unit
{
    Unit() { }

    public static Unit Instance { get; } = new();

    public override string ToString() => "()";
}
