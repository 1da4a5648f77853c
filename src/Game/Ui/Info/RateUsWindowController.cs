namespace Qel.Vo;

/// <summary>Knows when to ask how the game is liked.</summary>
public sealed class RateUsWindowController : IDisposable
{
    public void Configurate() { }

    public void UpdateAllowReturnToCamp() { }

    /// <summary>Whether the question was asked.</summary>
    public bool TryShowWindow() => default;

    public void Dispose() { }
}
