namespace Qel.Vo.UI.RewardAnimation;

/// <summary>A copy of the experience bar, shown while a window hides the real one.</summary>
public sealed class ExperienceDuplicateAnimationTarget : ExperienceAnimationTarget
{
    const float FadeSeconds = .3f, BesideGoal = 128;

    readonly CanvasGroup _group;
    readonly XPRadialBar _bar;
    readonly Visits _visits;
    XPRadialBar? _realBar;
    float _realAlpha;

    internal ExperienceDuplicateAnimationTarget(XPRadialBar bar, CanvasGroup group) : base(bar) => (_bar, _group, _visits) = (bar, group, new(GiveWay));

    // Null when the HUD has no experience bar, as for new players.
    CanvasGroup? RealGroup => _realBar.IsAlive() ? _realBar.Object.Find<CanvasGroup>() : null;

    public void SetStartExp(int startExp)
    {
        _bar.UpdateValues();
        _bar.CurrentValue = startExp;
        _bar.DisplayChanges(immediately: true);
    }

    /// <summary>Hides or shows the real bar by its alpha, so that it keeps its room in the layout.</summary>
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
            _bar.At(Side.TopLeft, GameLevelManager.IsCampOrInGameActivity() ? 8 : BesideGoal, 4);
            Object.Active = true;
        }
        return _group.FadeTo(1, FadeSeconds).OnComplete(() => ChangeRealTargetBarActiveState(false));
    }

    public override Tween? AnimationHide() => _visits.EndsWith(_group.FadeTo(0, FadeSeconds).OnBegin(ShowRealBar));

    // Not registered as a target, since AnimationBuilder uses the copy directly.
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
