namespace Qel.Vo;

/// <summary>Lets parts of the scenery sleep while the camera does not see them. Its rectangle counts from its object, in world units.</summary>
public sealed class CullableSceneObject : Component, ICullable
{
    internal Box _rectangle;
    public required IReadOnlyList<SceneObject> _objects { internal get; init; }

    public Box Rectangle
    {
        get
        {
            var place = new Vector2(Object.WorldPosition.X, Object.WorldPosition.Y);
            return new(place + _rectangle.Min, place + _rectangle.Max);
        }
    }

    public void OnCullingEnable() => Show(true);

    public void OnCullingDisable() => Show(false);

    protected override void OnCreated() => CullingManager.Instance?.RegisterStatic(this);

    protected override void OnDestroyed() => CullingManager.Instance?.DeregisterStatic(this);

    void Show(bool isSeen)
    {
        foreach (var part in _objects) if (part.IsAlive()) part.Active = isSeen;
    }
}
