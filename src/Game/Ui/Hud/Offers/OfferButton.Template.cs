namespace Qel.Vo;

partial class OfferButton
{
    internal const float Width = 84;

    readonly ButtonWidget _openOfferButton;
    readonly Text _timerText = Label("", 15);
    readonly Picture _strip;
    readonly SceneObject _offerHolder = Layers([]).At(Centre, 0, -4).Size(62, 62);

    internal OfferButton()
    {
        // The letters may shrink, since names of places are long in some languages.
        _timerText.LeastSize = 10;
        Build(_openOfferButton = Touch([
            new Picture { Sprite = Art.ui_plate }.Fill(),
            _offerHolder,
            Layers([]).At(Centre, 0, -1).Size(72, 78).With(new CardGlow(), new UiGlowAnimation()),
            _strip = Framed(Art.ui_trough, 16, [_timerText.Fill(3, 1, 3, 2)]),
        ]).Size(Width, 88));
    }
}
