namespace Qel.Vo.UI;

/// <summary>The card for one possible merge result. A press excludes it from the merge.</summary>
public sealed partial class AutoMergeWindowActorItem : Component, IPoolInitable
{
    const float LeftOutAlpha = .5f;

    Action? _action;

    public ActorStaticType Actor { get; private set; }
    public int Count { get; private set; }
    public bool IsActive { get; private set; }
    public IReadOnlyDictionary<ActorStaticType, int> ActorForMerge { get; private set; } = new Dictionary<ActorStaticType, int>();
    public CanvasGroup CanvasGroup => _canvasGroup;

    public void InitPoolElement() => _button.Click += OnButtonClick;

    public void Configurate(ActorStaticType actorStaticType, AutoMergeActorInfo info, Action action)
    {
        (Actor, Count, ActorForMerge, _action) = (actorStaticType, info.Count, info.ActorsParent, action);
        Tween.KillAll(_canvasGroup);
        (_canvasGroup.Alpha, _fxObject.Active) = (1, false);
        _actorUi.SetActor(actorStaticType, false);
        _counter.Content = $"x{Count}";
        _nameText.Content = ActorsHelpers.GetLocalizedName(actorStaticType);
        SetActive(true);
    }

    public void Deselect() => SetActive(false);

    public void ShowEffect() => _fxObject.Active = true;

    void OnButtonClick()
    {
        SetActive(!IsActive);
        _action?.Invoke();
    }

    void SetActive(bool isActive)
    {
        IsActive = isActive;
        (_activeBg.Active, _check.Active, _nonActiveBg.Active) = (isActive, isActive, !isActive);
        _pictureGroup.Alpha = isActive ? 1 : LeftOutAlpha;
        _leftOut.SetMaterialOverrideActive(!isActive);
    }
}
