namespace Gaming.ServiceModel.ErrorFlow;

/// <summary>A type of error. Types with the same name are equal, even in different sets.</summary>
public abstract class ErrorTypeBase : IEquatable<ErrorTypeBase>
{
    public string Type { get; internal init; } = "";

    public static bool operator ==(ErrorTypeBase? left, ErrorTypeBase? right) => left?.Equals(right) ?? right is null;

    public static bool operator !=(ErrorTypeBase? left, ErrorTypeBase? right) => !(left == right);

    public bool Equals(ErrorTypeBase? other) => other is not null && other.Type == Type;

    public override bool Equals(object? obj) => Equals(obj as ErrorTypeBase);

    public override int GetHashCode() => Type.GetHashCode();

    public override string ToString() => Type;
}
