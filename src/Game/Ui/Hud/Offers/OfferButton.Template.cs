namespace Qel.Vo;

partial class OfferButton
{
    internal const float Width = 84;

    readonly ButtonWidget _openOfferButton;
    readonly Text _timerText = Label("05:12:40", 15);
    readonly SceneObject _timerHolder, _offerHolder = Layers([]).At(Centre, 0, -4).Size(62, 62);

    internal OfferButton() => Build(_openOfferButton = Touch([
        new Picture { Sprite = Art.ui_plate }.Fill(),
        _offerHolder,
        _timerHolder = Layers([_timerText]).At(Bottom, 0, -8).Size(Width, 20),
    ]).Size(Width, 88).With(new CardGlow(), new UiGlowAnimation()));
}
