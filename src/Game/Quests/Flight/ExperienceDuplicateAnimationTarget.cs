namespace Qel.Vo.UI.RewardAnimation;

/// <summary>Stands in for the experience bar while a window hides it.</summary>
public sealed class ExperienceDuplicateAnimationTarget : ExperienceAnimationTarget
{
    const float FadeSeconds = .3f;

    readonly CanvasGroup _group;
    readonly XPRadialBar _bar;
    readonly Visits _visits;
    XPRadialBar? _realBar;
    float _realAlpha;

    internal ExperienceDuplicateAnimationTarget(XPRadialBar bar, CanvasGroup group) : base(bar) => (_bar, _group, _visits) = (bar, group, new(GiveWay));

    // A beginner does not see the bar yet.
    CanvasGroup? RealGroup => _realBar.IsAlive() ? _realBar.Object.Find<CanvasGroup>() : null;

    public void SetStartExp(int startExp)
    {
        _bar.UpdateValues();
        _bar.CurrentValue = startExp;
        _bar.DisplayChanges(immediately: true);
    }

    /// <summary>It keeps its room, so that its neighbours do not move.</summary>
    public void ChangeRealTargetBarActiveState(bool newState)
    {
        if (RealGroup is { } group) group.Alpha = newState ? _realAlpha : 0;
    }

    public override Tween? AnimationShow()
    {
        if (!Object.Active)
        {
            _realBar = Scene.First<GameSceneUI>()?.Object.FindBelow<XPRadialBar>();
            (_group.Alpha, _realAlpha) = (0, RealGroup?.Alpha ?? 1);
            Object.Active = true;
        }
        return _group.FadeTo(1, FadeSeconds).OnComplete(() => ChangeRealTargetBarActiveState(false));
    }

    public override Tween? AnimationHide() => _visits.EndsWith(_group.FadeTo(0, FadeSeconds).OnBegin(ShowRealBar));

    // Found by nobody: whoever needs it knows it.
    protected override void OnCreated() { }

    protected override void OnDestroyed() { }

    void ShowRealBar()
    {
        if (_realBar.IsAlive()) _realBar.UpdateValuesAnimated(immediately: true);
        ChangeRealTargetBarActiveState(true);
    }

    void GiveWay()
    {
        ShowRealBar();
        Object.Active = false;
    }
}
