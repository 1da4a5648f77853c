namespace Qel.Vo;

partial class CampTrailer
{
    internal readonly Figure _spriteRenderer;
    readonly SceneObject _bubble, _lock, _arrowHudPoint;
    readonly NotificationCounter _itemsCount = new();

    internal CampTrailer() => Build(new SceneObject(null,
    [
        _spriteRenderer = new Figure { Sprite = _emptySprite, Material = Daylight.Things },
        _bubble = ShownOverField(_itemsCount).Put(96, -150).Hidden(),
        _lock = ShownOverField(Icon(Art.icon_lock, 52)).Put(-40, -62).Hidden(),
        _arrowHudPoint = Point().Put(0, -190),
    ]).With(new Collider()));
}
