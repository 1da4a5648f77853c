namespace Gaming.Facade.Configuration;

/// <summary>A rule that a setting breaks.</summary>
public sealed record ValidationFailure(string PropertyName, string Message)
{
    public override string ToString() => Message;

    /// <summary>Returns a failure when a required text is empty or blank.</summary>
    public static IEnumerable<ValidationFailure> IfEmpty(string? value, string propertyName, string? displayName = null) =>
        string.IsNullOrWhiteSpace(value) ? [new(propertyName, $"'{displayName ?? Spaced(propertyName)}' must not be empty.")] : [];

    static string Spaced(string name) => string.Concat(name.Select((letter, i) => i > 0 && char.IsUpper(letter) ? $" {letter}" : $"{letter}"));
}

/// <summary>All broken rules; valid when there are none.</summary>
public sealed class ValidationResult(IEnumerable<ValidationFailure> failures)
{
    public static ValidationResult Valid { get; } = new([]);

    public IReadOnlyList<ValidationFailure> Failures { get; } = [.. failures];

    public bool IsValid => Failures.Count == 0;

    public override string ToString() => string.Join(", ", Failures);
}
