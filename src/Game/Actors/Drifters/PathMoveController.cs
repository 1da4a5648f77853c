namespace Qel.Vo;

/// <summary>Lets things drift over the field, for the player to catch.</summary>
public sealed class PathMoveController : Component
{
    public bool IsPaused { get; set; }

    public void StartGenerate() { }
}
