namespace Qel.Vo;

/// <summary>One of the prizes in the level start window. The chest has a golden frame.</summary>
public sealed class LevelRewardItem : Component
{
    internal const float Size = 72;

    readonly ActorUI _actorUI = new();
    readonly Picture _goldFrame = Framed(Art.ui_slot_gold, 24);
    readonly ButtonWidget _button;
    Enum? _actorType;
    Action<Enum, SceneObject>? _onClickAction;

    internal LevelRewardItem() => Build(_button = Touch([Framed(Art.ui_slot, 24).Fill(), _goldFrame.Fill(), _actorUI.Fill(10, 8, 10, 12)]).Size(Size, Size));

    public SceneObject Rect => Object;

    public void SetReward(Enum actorType, bool isGold, Action<Enum, SceneObject>? action)
    {
        (_actorType, _goldFrame.Object.Active, _onClickAction) = (actorType, isGold, action);
        _actorUI.SetActorAsync(actorType, true).Forget();
    }

    protected override void OnCreated() => _button.Click += OnClick;

    void OnClick()
    {
        if (_actorType is { } type) _onClickAction?.Invoke(type, Rect);
    }
}
