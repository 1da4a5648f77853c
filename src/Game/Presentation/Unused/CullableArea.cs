namespace Qel.Vo;

/// <summary>Base of scenery that is switched off outside the camera's view. Its rectangle is relative to its object, in world units.</summary>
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
