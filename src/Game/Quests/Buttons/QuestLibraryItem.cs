namespace Qel.Vo;

/// <summary>One step on the way to a thing.</summary>
public sealed partial class QuestLibraryItem : Component
{
    const float UnknownAlpha = .5f;

    Action<Enum, SceneObject>? _onClickAction;
    Enum _actorType = default(ActorStaticType);

    public SceneObject Rect => _button;

    /// <summary>Whether the player has had this thing before. Only then it can be asked about.</summary>
    public bool Init(int index, ActorConfig actorConfig, QuestBase quest, Action<Enum, SceneObject> onClickAction)
    {
        (_actorType, _onClickAction) = (actorConfig.ObjectTypeGeneric!, onClickAction);
        var isKnown = PlayerProfile.Instance.StatisticsModel.ActosDatabase.GetNotificationForItem(_actorType) != null;
        _arrow.Object.Active = index > 0;
        Object.Size(index > 0 ? ArrowSize + Size : Size, Size);
        _border.Enabled = _actorType.Equals(quest.GetTargetActor());
        _actorUI.SetActorAsync(_actorType, isStaticOnly: true).Forget();
        _actorUI.SetGray(!isKnown);
        _actorUI.Image.Alpha = isKnown ? 1 : UnknownAlpha;
        (_button.Interactable, _button.Get<ButtonAnim>().Enabled) = (isKnown, isKnown);
        return isKnown;
    }

    public void SetQuestionMark(bool isVisible) => _questionMark.Object.Active = isVisible;

    protected override void OnCreated() => _button.Click += () => _onClickAction?.Invoke(_actorType, Rect);
}
