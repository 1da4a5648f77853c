namespace Qel.Vo;

/// <summary>A button over a thing that hands it over to the trip. Hidden while the thing is dragged or merged.</summary>
[Path("Prefabs/UI/Windows/IngameActivity/IngameActivityTradePopupManager/IngameActivityTradePopup")]
public sealed class IngameActivityTradePopup : HudItem, IFrame
{
    // Stands at the side, so that the thing and the one behind it can still be touched.
    static readonly Vector3 _beside = new(.3f, .32f, 0);

    // Paler than other buttons, since many stand on the field at a time.
    static readonly Sprite _paper = Art.ui_round.In(".water{--lt:#FFFBF0;--md:#FFF1D6;--dk:#EDCFA6;--ink:#7A4A3A}");

    readonly Picture _vehicle = Icon(Art.balloon, 28).At(Centre, 0, -2);
    readonly ButtonWidget _popupButton;
    Action? _action;

    internal IngameActivityTradePopup() => Build(Layers([_popupButton = Touch([Piece(new Picture { Sprite = _paper }).Fill(), _vehicle]).At(Centre).Size(38, 41).With(new FirstLook())]).At(Centre).Size(38, 41));

    protected override Vector3 Place => ((Actor)Target!).WorldPosition + _beside;

    public void Setup(Sprite vehicle, Action action) => (_vehicle.Sprite, _action) = (vehicle, action);

    void IFrame.OnFrame() => _popupButton.Object.Active = Target is ActorStatic { IsDragged: false, Object.Active: true } thing && !DragAndDropBuffer.IsActorInActions(thing);

    protected override void OnCreated() => _popupButton.Click += () => _action?.Invoke();
}
