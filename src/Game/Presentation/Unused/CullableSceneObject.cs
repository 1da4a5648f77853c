namespace Qel.Vo;

/// <summary>Switches several objects on and off together.</summary>
public sealed class CullableSceneObject : CullableArea
{
    public required IReadOnlyList<SceneObject> _objects { internal get; init; }

    protected override void Show(bool isSeen)
    {
        foreach (var part in _objects) if (part.IsAlive()) part.Active = isSeen;
    }
}
