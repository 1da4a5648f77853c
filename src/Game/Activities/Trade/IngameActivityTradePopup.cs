namespace Qel.Vo;

/// <summary>Packs the thing that it stands over. In the player's hand a thing has none.</summary>
[Path("Prefabs/UI/Windows/IngameActivity/IngameActivityTradePopupManager/IngameActivityTradePopup")]
public sealed class IngameActivityTradePopup : HudItem, IFrame
{
    // At the side of the thing, so that it can still be taken, and the one behind it too.
    static readonly Vector3 _beside = new(.3f, .32f, 0);

    readonly Picture _vehicle = Icon(Art.balloon, 30).At(Centre, 0, -2);
    readonly ButtonWidget _popupButton;
    Action? _action;

    internal IngameActivityTradePopup() => Build(Layers([_popupButton = Touch([Piece(new Picture { Sprite = Art.ui_round }).Fill(), _vehicle]).At(Centre).Size(42, 45)]).At(Centre).Size(42, 45));

    protected override Vector3 Place => ((Actor)Target!).WorldPosition + _beside;

    public void Setup(Sprite vehicle, Action action) => (_vehicle.Sprite, _action) = (vehicle, action);

    void IFrame.OnFrame() => _popupButton.Object.Active = Target is ActorStatic { IsDragged: false, Object.Active: true } thing && !DragAndDropBuffer.IsActorInActions(thing);

    protected override void OnCreated() => _popupButton.Click += () => _action?.Invoke();
}
