namespace Qel.Vo.UI;

partial class AutoMergeWindowActorItem
{
    readonly ActorUI _actorUi = new ActorUI().Size(88, 84);
    readonly Text _counter = Label("x3").Aligned(Right), _nameText = Name("Poppy", 16);
    readonly CanvasGroup _canvasGroup = new(), _pictureGroup = new();
    readonly GrayscaleGroup _leftOut = new();
    readonly ButtonWidget _button;
    readonly SceneObject _fxObject, _activeBg, _nonActiveBg, _check;

    public AutoMergeWindowActorItem() => Build(_button = Touch([
        _activeBg = Framed(Art.ui_card_chosen, 24).Fill(),
        _nonActiveBg = Framed(Art.ui_slot, 24).Fill().Hidden(),
        _fxObject = Piece(new Picture { Sprite = Art.ui_glow }).Size(150, 150).At(Centre, 0, -12).Hidden(),
        _actorUi.At(Top, 0, 8).With(_pictureGroup, _leftOut),
        _counter.At(BottomRight, 18, 40),
        _nameText.At(Bottom, 0, 14).Size(178, 30),
        _check = Icon(Art.ui_check, 42).At(TopRight, -2, -6),
    ]).Size(206, 136).With(_canvasGroup));
}
