namespace Qel.Vo.UI;

partial class OfferItemCard
{
    const int MostPictures = 4;

    readonly Text _timerText = Name("23:14:08", 16), _oldPrice = Name("", 30);
    readonly SceneObject _timer, _crossedOut;
    readonly ButtonWidget _infoButton = RoundButton(Art.icon_info);
    readonly OfferInfoPopup _info;
    readonly AdOfferButton? _adButton;
    readonly List<(ActorUI Picture, Enum Type, int Count)> _pictures = [];
    readonly OfferContents _contents;

    internal OfferItemCard(ShopItemConfig row, OfferShopItem offer) : base(row)
    {
        (_offer, _contents) = (offer, new(row));
        _info = new(_contents, _infoButton);
        _timer = Layers([Tint(0xFFF1D6, [_timerText.Fill(26, 0, 8, 0)]).Fill(14, 4, 0, 4), Icon(Art.icon_clock, 42).At(Left)]).At(TopLeft, 12, 10).Size(146, 42);
        _crossedOut = Layers([_oldPrice.Fill(), Stroke()]).Size(100, 44);
        _buyButton = LeafButton([_price = Label("", 36)]);
        if (row.IsAdEnable && AdModel.IsAdConditionComplete) _adButton = new(offer, row, ApplyDrop);
    }

    string Description => _contents.IsLand ? ItemConfig!.item_description : string.Join(" · ", _contents.Goods.Select(OfferContents.Name));

    /// <summary>Builds the card for the offer window.</summary>
    internal OfferItemCard AsPage()
    {
        BuildCard(Layers([
            Column(14, [
                Layers([Landscape([Things(130, 140)]).Fill(), Benefit()]).Height(258),
                Name(Description, 20).Height(30),
                Buying(302),
            ]),
            _info,
        ]), 672, 412);
        return this;
    }

    /// <summary>Builds the card for the store, next to the packs of crystals.</summary>
    internal OfferItemCard AsCard()
    {
        BuildCard(Layers([
            Framed(Art.ui_slot_gold, 24, [
                Column(8, [
                    Tint(Sun, [Things(104, 140)]).Height(252),
                    Heading(ItemConfig!.item_name).Height(30),
                    Note(Description).Height(44),
                    Buying(270),
                ]).Fill(10, 10, 10, 18),
            ]).Fill(0, 10, 0, 0),
            Benefit(),
            _info,
        ]), 478, 478);
        return this;
    }

    static SceneObject Stroke()
    {
        var stroke = new Picture { Sprite = Art.plain, Slice = 1, Colour = 0xC3304B }.At(Centre).Size(92, 4);
        stroke.Object.Angles = new(0, 0, 20);
        return stroke.Object;
    }

    SceneObject? Benefit() => ItemConfig!.benefit == "" ? null : Flag([Label(ItemConfig.benefit, 18)]).At(Top, 0, -16).Size(110, 38).Object;

    SceneObject Buying(float width) => Row(16, [_crossedOut, _buyButton!.Size(_adButton == null ? width : width * .7f, 80), _adButton?.Object]).Height(80);

    // One or two things get large pictures, more get small ones.
    SceneObject Things(float small, float large) => Layers([
        Even(0, [.. _contents.Goods.Take(MostPictures).Select(goods => Slot(goods.Type, _contents.IsLand ? 1 : goods.Count, _contents.Goods.Count > 2 ? small : large))]).Fill(24, 20, 24, 8),
        _timer,
        _infoButton.At(TopRight, 10, 8),
    ]);

    SceneObject Slot(Enum type, int count, float size)
    {
        var picture = new ActorUI().Size(size, size);
        picture.SetActor(OfferContents.PictureOf(type), isStaticOnly: true);
        _pictures.Add((picture, type, count));
        return Layers([
            type is ResourceType or BonusType ? Shadow(size).At(Bottom, 0, 22) : null,     // The pictures of things have a shadow already.
            picture.At(Bottom, 0, 32),
            count == 1 ? null : Label(type switch { ResourceType.Energy or BonusType => OfferContents.Minutes(count), ResourceType => $"{count}", _ => $"x{count}" }, 30).At(Bottom, 30, 6).Size(110, 40),
        ]);
    }
}
