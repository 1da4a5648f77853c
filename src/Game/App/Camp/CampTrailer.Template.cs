namespace Qel.Vo;

partial class CampTrailer
{
    readonly Figure _spriteRenderer;
    readonly SceneObject _bubble, _arrowHudPoint;
    readonly Text _itemsCount;

    internal CampTrailer() => Build(new SceneObject(null,
    [
        _spriteRenderer = new Figure { Sprite = _emptySprite, Material = Daylight.Things },
        _bubble = OverField(Badge([_itemsCount = Label("3", 18)])).Put(96, -150).Hidden(),
        _arrowHudPoint = Point().Put(0, -190),
    ]).With(new Collider()));
}
