namespace Qel.Vo;

partial class ShopWindowCard
{
    readonly Picture _cardBg, _tint;
    readonly CanvasGroup _itemIcoGroup = new();
    readonly Text _itemName = Name("", 18), _description = Note(""), _level = Label("", 15);
    readonly ShopWindowCardLocked _lockedState = new();
    readonly ShopWindowCardUnlocked _unlockedState = new();
    readonly ShopWindowCardDaily _dailyState = new();

    internal readonly ActorUI _itemIco = new();

    ShopWindowCardState[] States => [_unlockedState, _dailyState, _lockedState];

    internal ShopWindowCard() => Build(_cardBg = Framed(Art.ui_slot, 24, [
        _tint = Tint(0xFFFFFF, [_itemIco.With(_itemIcoGroup).At(Bottom, 0, 3).Size(144, PictureHeight)]).At(Top, 0, 12).Size(176, 118),
        _level.At(TopLeft, 20, 16),
        Column(0, [_itemName.Height(28), _description.Grow()]).At(Top, 0, 131).Size(178, 109),
        _lockedState,
        _unlockedState,
        _dailyState,
    ]).Size(200, 316));
}
