namespace Qel.Vo;

/// <summary>Bounces in the parts one after the other, the button last.</summary>
public sealed class QuestCompleteWindowAnimation : WindowAnimation
{
    const float ProgressFlightSeconds = 2, AnimTime = .2f;

    internal Picture _darkBG = null!;
    internal CanvasGroup _rootCanvasGroop = null!;
    internal SceneObject[] _animatedItems = [];
    internal Particles[] _particles = [];
    internal QuestTargetUI _questTargetUi = null!;
    float _targetAlpha;

    public override IEnumerator<Wait> AnimationIn()
    {
        (_darkBG.Alpha, _rootCanvasGroop.Alpha) = (0, 1);
        foreach (var particles in _particles) particles.Object.Active = false;
        var show = new Sequence(this).Unscaled().Append(_darkBG.FadeTo(_targetAlpha, AnimTime * 2));
        foreach (var (i, item) in _animatedItems[..^1].Index()) show.Insert(i / 7.5f, Bounce(item));
        show.Call(Celebrate).Append(Bounce(_animatedItems[^1]));
        yield return show;
    }

    public override IEnumerator<Wait> AnimationOut()
    {
        // Waits until the points of the trip have arrived.
        if (GameLevelManager.IsInGameActivity()) yield return Wait.RealSeconds(ProgressFlightSeconds);
        else yield return Wait.Frame;
        yield return new Sequence(this).Unscaled().Ease(Ease.OutQuint).Append(_rootCanvasGroop.FadeTo(0, AnimTime * 3)).Join(_darkBG.FadeTo(0, AnimTime * 3));
    }

    protected override void OnCreated() => _targetAlpha = _darkBG.Alpha;

    void Celebrate()
    {
        _questTargetUi.PlayEffect(0);
        foreach (var particles in _particles) particles.Object.Active = true;
    }

    static Sequence Bounce(SceneObject item) => BounceIn(item, AnimTime, 1.05f, 1);
}
