namespace Qel.Vo;

partial class DiscoveryWindowItem
{
    readonly ButtonWidget _button;
    readonly Picture _background = Framed(Art.ui_slot, 24), _questionMark = Icon(Art.icon_unknown, 52), _arrow = Icon(Art.ui_arrow, 26);
    readonly ActorUI _actorUi = new();
    readonly CanvasGroup _picture = new();
    readonly GiftBox _gift = new(84);
    readonly Text _nameText = Name("Sprout", 16);

    internal DiscoveryWindowItem() => Build(_button = Touch([
        _background.Holding([_actorUi.With(_picture).At(Centre, 0, -2).Size(110, 84), _questionMark.At(Centre), _gift.At(Centre, 0, -2)]).Fill(0, 0, 0, 32),
        _arrow.At(Left, -23, -14),
        _nameText.At(Bottom, 0, -3).Size(152, 34),
    ]).Size(154, 140));
}
