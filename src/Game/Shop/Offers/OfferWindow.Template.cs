namespace Qel.Vo;

partial class OfferWindow
{
    readonly Text _title = Label("", 36);
    readonly SceneObject _place = Layers([]);
    readonly ButtonWidget _forward = Arrow(0), _back = Arrow(180);

    public OfferWindow() => Build(Popup(_title, 760, 540, [
        Layers([_place.Fill(), _back.At(Left, -72, -36), _forward.At(Right, -72, -36)]).Height(412),
    ]));

    static ButtonWidget Arrow(float angle)
    {
        var arrow = Picture(Art.ui_turn).Size(21, 32);
        arrow.Object.Angles = new(0, 0, angle);
        return Touch([Picture(Art.ui_round).Fill(), arrow.At(Centre, 0, -3)]).Size(60, 64);
    }
}
