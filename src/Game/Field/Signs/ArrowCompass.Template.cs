namespace Qel.Vo;

partial class ArrowCompass
{
    const float Width = 116;

    readonly SceneObject _pointer;
    readonly Picture _compassIco;
    readonly Button _arrowButton;
    readonly Animator _idleAnimator = new();

    internal ArrowCompass()
    {
        SceneObject plate;
        Build(Layers([
            plate = Layers([
                _pointer = new Picture { Sprite = Art.compass_pointer, LetsTouchesThrough = true }.At(Centre).Size(128, 128),
                _arrowButton = Touch([new Picture { Sprite = Art.compass }.Fill(), _compassIco = Icon(Art.icon_home, 34).At(Centre)]).At(Centre).Size(76, 76),
            ]),
        ]).At(Centre).Size(Width, Width).With(_idleAnimator));
        _idleAnimator[Bounce] = () => [plate.Scale(1, (1.16, .12), (.94, .26), (1.05, .4), (1, .55))];
    }
}
