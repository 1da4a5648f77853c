namespace Gaming.Facade;

/// <summary>The module has no state besides the folder.</summary>
sealed record State;
