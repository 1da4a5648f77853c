namespace Qel.Vo;

partial class UnlockAreaContainer
{
    // Measures of the sign pictures: 340 units wide and high, with the foot 100 below the middle.
    const float Side = 170, FootToMiddle = -50, Height = 1;
    const string Pulsing = "Pulse";

    static readonly Vector3 Reach = new(1.3f, 1.2f, 0);

    readonly StatusEntity _openBlock;
    readonly AnimalPowerLockStatus _powerLockBlock;
    readonly ActorAmountLockStatus _actorLockBlock;
    readonly LockedIngameActivityZoneIcon _lockedIngameActivity;
    readonly UiRerpeatAnimation _pulseAnimation;
    readonly Text? _price;

    internal UnlockAreaContainer(bool isPremium)
    {
        Text points = Count(), things = Count();
        var picture = new ActorUI().Size(52, 52);
        _powerLockBlock = Sign(new AnimalPowerLockStatus { _birdsPoints = points }, Art.zone_sign, [points.At(Centre, 4, 12).Size(100, 24), Icon(Art.icon_bird_points, 34).At(Centre, -60, 10)]);
        _actorLockBlock = Sign(new ActorAmountLockStatus { _actorUI = picture, _actorsCount = things }, Art.carving_sign,
        [
            picture.At(Centre, 0, -16), things.At(Centre, 0, 37).Size(58, 22),
        ]);
        _openBlock = isPremium
            ? Sign(new StatusEntity(), default, [new Picture { Sprite = Art.ui_button_primary, Slice = 24 }.At(Centre, 0, 58).Size(96, 50).Holding([_price = Label("$1", 20).Fill(8, 4, 8, 10)])])
            : Sign(new StatusEntity(), Art.zone_sign_ready, [Label("[ui_tap_tap_label]", 24).At(Centre, 0, 12).Size(112, 34)]);
        _lockedIngameActivity = Sign(new LockedIngameActivityZoneIcon(), Art.carving_sign, [Icon(Art.icon_lock, 52).At(Centre, 0, -16)]);
        _lockedIngameActivity.Object.Active = false;

        var animator = new Animator();
        var signs = Row(-44, [_powerLockBlock, _actorLockBlock, _openBlock, _lockedIngameActivity]).At(Centre, 0, FootToMiddle).Size(Side * 2, Side);
        signs.With(animator, _pulseAnimation = new() { _animationName = Pulsing });
        animator[Pulsing] = () => [signs.Scale(1, (1.1, .19), (.95, .37), (1.05, .48), (.97, .59), (1, .8))];
        Build(new SceneObject(null, [OverField(signs)]).With(new UnlockAreaHudTarget { _unlockAreaContainer = this }));
    }

    static Text Count() => Name("0/0");

    static T Sign<T>(T status, Sprite picture, ReadOnlySpan<SceneObject?> parts) where T : Component
    {
        var button = Touch([new Picture { Sprite = picture }.Fill(), .. parts]).Size(Side, Side);
        if (status is StatusEntity pressed) pressed._targetButton = button;
        return button.With(status).Get<T>();
    }
}
