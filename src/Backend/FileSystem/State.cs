namespace Gaming.Facade;

/// <summary>The folder itself is the module's whole state.</summary>
sealed record State;
