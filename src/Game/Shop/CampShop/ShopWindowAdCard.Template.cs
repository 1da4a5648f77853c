namespace Qel.Vo;

partial class ShopWindowAdCard
{
    readonly ActorUI _itemIco = new();
    readonly Text _name = Name("", 18), _description = Note(""), _level = Label("", 15);

    internal ShopWindowAdCard()
    {
        (_adType, _showAdButton) = (AdViewType.CampShopCard, FilmButton("[win_shop_video]", 20));
        Build(Framed(Art.ui_slot, 24, [
            Tint(0xD0EFFA, [_itemIco.At(Centre, 0, 4).Size(144, 104)]).At(Top, 0, 12).Size(176, 118),
            _level.At(TopLeft, 20, 16),
            Column(0, [_name.Height(28), _description.Grow()]).At(Top, 0, 131).Size(178, 109),
            _showAdButton.At(Bottom, 0, 14).Size(172, 60),
        ]).Size(200, 316));
    }
}
