namespace Qel.Vo;

/// <summary>A sign on land that can be bought. It is shown while an offer for the land is open.</summary>
public sealed partial class CampMarkForSale : Component, ICullable, IInputProcessLocker, ITouched
{
    const float DestroyTime = 3;

    internal int _groupId = -1;
    Box? _rectangle;
    Sequence? _sequenceDestroy;
    Action? _onClick;

    public int GroupId => _groupId;
    public Box Rectangle => _rectangle ??= GetRectangle();
    public bool IsLocked => true;

    public void Configurate(Action onClick)
    {
        _onClick = onClick;
        Object.Active = false;
    }

    public void UpdateMark(bool visible)
    {
        if (visible)
        {
            Object.Active = true;
            CullingManager.Instance?.RegisterTile(this);
            return;
        }
        if (!Object.Active || _sequenceDestroy != null) return;
        _sequenceDestroy = new Sequence(this);
        foreach (var sprite in _sprites) _sequenceDestroy.Join(sprite.FadeTo(0, DestroyTime));
        _sequenceDestroy.OnComplete(() =>
        {
            _sequenceDestroy = null;
            Object.Destroy();
        });
    }

    public Box GetRectangle()
    {
        var corner = new Vector2(Object.WorldPosition.X - .9f, Object.WorldPosition.Y - 1.63f);
        return new(corner, corner + new Vector2(1.8f, 2.5f));
    }

    public void OnCullingEnable() => Show(true);

    public void OnCullingDisable() => Show(false);

    public void OnPointerClick(Touch touch)
    {
        if (!touch.BeganOnInterface) _onClick?.Invoke();
    }

    protected override void OnDestroyed()
    {
        CullingManager.Instance?.DeregisterTile(this);
        _sequenceDestroy?.Kill();
    }

    void Show(bool isSeen)
    {
        foreach (var sprite in _sprites) if (sprite.IsAlive()) sprite.Enabled = isSeen;
    }
}
