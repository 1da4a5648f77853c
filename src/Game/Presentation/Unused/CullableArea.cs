namespace Qel.Vo;

/// <summary>Scenery that sleeps while the camera does not see it. Its rectangle counts from its object, in world units.</summary>
public abstract class CullableArea : Component, ICullable
{
    internal Box _rectangle;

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

    protected abstract void Show(bool isSeen);

    protected override void OnCreated() => CullingManager.Instance?.RegisterStatic(this);

    protected override void OnDestroyed() => CullingManager.Instance?.DeregisterStatic(this);
}
