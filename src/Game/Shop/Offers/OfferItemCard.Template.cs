namespace Qel.Vo.UI;

partial class OfferItemCard
{
    const int MostPictures = 4;

    readonly Text _timerText = Name("23:14:08", 16), _oldPrice = Name("", 30);
    readonly SceneObject _timer, _crossedOut;
    readonly List<(ActorUI Picture, ResourceType Type, int Count)> _resources = [];

    internal OfferItemCard(ShopItemConfig row, OfferShopItem offer) : base(row)
    {
        _offer = offer;
        var contents = OfferContents.Of(row);
        var isLand = row.item_description != "";
        _price = Label("", 36);
        Build(Column(14, [
            Layers([
                Landscape([
                    Even(0, [.. contents.Take(MostPictures).Select(goods => Slot(goods.Type, isLand ? 1 : goods.Count, contents.Count > 2 ? 130 : 156))]).Fill(24, 20, 24, 8),
                    _timer = Layers([Tint(0xFFF1D6, [_timerText.Fill(26, 0, 8, 0)]).Fill(14, 4, 0, 4), Icon(Art.icon_clock, 42).At(Left)]).At(TopLeft, 12, 10).Size(146, 42),
                ]).Fill(),
                row.benefit == "" ? null : Flag([Label(row.benefit, 18)]).At(Top, 0, -16).Size(110, 38),
            ]).Height(258),
            Name(isLand ? row.item_description : string.Join(" · ", contents.Select(OfferContents.Tell)), 20).Height(30),
            Layers([
                _crossedOut = Layers([_oldPrice.Fill(), Stroke()]).At(Left, 70, 0).Size(100, 44),
                (_buyButton = LeafButton([_price])).At(Centre).Size(302, 80),
            ]).Height(80),
        ]));
    }

    static SceneObject Stroke()
    {
        var stroke = new Picture { Sprite = Art.plain, Slice = 1, Colour = 0xC3304B }.At(Centre).Size(92, 4);
        stroke.Object.Angles = new(0, 0, 20);
        return stroke.Object;
    }

    SceneObject Slot(Enum type, int count, float size)
    {
        var picture = new ActorUI().Size(size, size);
        picture.SetActor(type, isStaticOnly: true);
        if (type is ResourceType resource) _resources.Add((picture, resource, count));
        return Layers([
            Shadow(size).At(Bottom, 0, 22),
            picture.At(Bottom, 0, 32),
            count == 1 ? null : Label(type switch { ResourceType.Energy => OfferContents.Minutes(count), ResourceType => $"{count}", _ => $"x{count}" }, 30).At(Bottom, 30, 6).Size(110, 40),
        ]);
    }
}
