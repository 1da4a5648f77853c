namespace Qel.Vo;

partial class MergeLibraryItem
{
    readonly Picture _card, _tint, _lockedIcon = Icon(Art.icon_unknown, 78), _arrowContainer = Icon(Art.ui_arrow, 26);
    readonly ActorUI _actorIcon = new();
    readonly CanvasGroup _picture = new();
    readonly GiftBox _unclaimedIcon = new(130);
    readonly Text _itemName = Name("", 16), _levelText = Note(""), _itemDescription = Note("");
    readonly ButtonWidget _openButton = LeafButton("[ui_open]");

    internal MergeLibraryItem() => Build(_card = Framed(Art.ui_slot, 24, [
        _tint = Tint(Meadow, [
            _actorIcon.With(_picture).At(Centre).Size(150, 140),
            _lockedIcon.At(Centre),
            _unclaimedIcon.At(Centre),
        ]).At(Top, 0, 12).Size(166, 160),
        _itemName.At(Top, 0, 178).Size(176, 27),
        _levelText.At(Top, 0, 205).Size(170, 22),
        _itemDescription.At(Bottom, 0, 16).Size(166, 70),
        _openButton.At(Bottom, 0, 18).Size(160, 64),
        _arrowContainer.At(Left, -23, -67),
    ]).Size(190, 318));
}
