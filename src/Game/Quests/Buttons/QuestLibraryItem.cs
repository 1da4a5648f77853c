namespace Qel.Vo;

/// <summary>One step of the chain in which a thing is made.</summary>
public sealed partial class QuestLibraryItem : Component
{
    const float UnknownAlpha = .5f;

    Action<Enum, SceneObject>? _onClickAction;
    Enum _actorType = default(ActorStaticType);

    public SceneObject Rect => _button;

    /// <summary>Whether the player has had this thing before. Only then a press explains it.</summary>
    public bool IsKnown { get; private set; }

    /// <summary>Whether this is the thing that the quest asks for.</summary>
    public bool IsTarget => _border.Enabled;

    public void Init(int index, Enum actorType, bool isTarget, Action<Enum, SceneObject>? onClickAction)
    {
        (_actorType, _onClickAction) = (actorType, onClickAction);
        IsKnown = PlayerProfile.Instance.StatisticsModel.ActosDatabase.GetNotificationForItem(_actorType) != null;
        _arrow.Object.Active = index > 0;
        Object.Size(index > 0 ? ArrowSize + Size : Size, Size);
        _border.Enabled = isTarget;
        _actorUI.SetActorAsync(_actorType, isStaticOnly: true).Forget();
        var isShown = IsKnown || isTarget;
        _actorUI.SetGray(!isShown);
        _actorUI.Image.Alpha = isShown ? 1 : UnknownAlpha;
        _button.Interactable = _button.Get<ButtonAnim>().Enabled = IsKnown && onClickAction != null;
    }

    public void SetQuestionMark(bool isVisible) => _questionMark.Object.Active = isVisible;

    protected override void OnCreated() => _button.Click += () => _onClickAction?.Invoke(_actorType, Rect);
}
