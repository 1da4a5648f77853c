namespace Qel.Vo;

/// <summary>Packs the thing that it stands over. In the player's hand a thing has none.</summary>
[Path("Prefabs/UI/Windows/IngameActivity/IngameActivityTradePopupManager/IngameActivityTradePopup")]
public sealed class IngameActivityTradePopup : HudItem, IFrame
{
    // At the side of the thing, so that it can still be taken, and the one behind it too.
    static readonly Vector3 _beside = new(.3f, .32f, 0);

    // Many stand on the field at a time, so they are quieter than other buttons.
    static readonly Sprite _paper = Art.ui_round.In(".water{--lt:#FFFBF0;--md:#FFF1D6;--dk:#EDCFA6;--ink:#7A4A3A}");

    readonly Picture _vehicle = Icon(Art.balloon, 28).At(Centre, 0, -2);
    readonly ButtonWidget _popupButton;
    Action? _action;

    internal IngameActivityTradePopup() => Build(Layers([_popupButton = Touch([Piece(new Picture { Sprite = _paper }).Fill(), _vehicle]).At(Centre).Size(38, 41)]).At(Centre).Size(38, 41));

    protected override Vector3 Place => ((Actor)Target!).WorldPosition + _beside;

    public void Setup(Sprite vehicle, Action action) => (_vehicle.Sprite, _action) = (vehicle, action);

    void IFrame.OnFrame() => _popupButton.Object.Active = Target is ActorStatic { IsDragged: false, Object.Active: true } thing && !DragAndDropBuffer.IsActorInActions(thing);

    protected override void OnCreated() => _popupButton.Click += () => _action?.Invoke();
}
