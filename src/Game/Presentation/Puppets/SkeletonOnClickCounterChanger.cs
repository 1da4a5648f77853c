namespace Qel.Vo;

/// <summary>Plays one clip for each tap. After several taps in a row, plays a series of other clips.</summary>
public sealed class SkeletonOnClickCounterChanger : Component, ITouched
{
    const int MaxClickCount = 3;

    internal string _onClickState = "", _defaultState = "idle";
    internal IReadOnlyList<string> animationsOnMaxClick = [];
    internal GlobalEnums.OneShotSoundType _clickSound = GlobalEnums.OneShotSoundType.ObjectSelection;
    Puppet _animation = null!;
    Routine? _clickAnimationWaiter;
    bool _playAdvancedAnimation;
    int _currentClickCount;

    void ITouched.OnPointerClick(Touch touch)
    {
        if (touch.BeganOnInterface || _playAdvancedAnimation) return;
        if (++_currentClickCount >= MaxClickCount)
        {
            Run(PlayAll());
            return;
        }
        _clickAnimationWaiter?.Stop();
        _clickSound.PlayOnce();
        _clickAnimationWaiter = Run(PlayOnce());
    }

    protected override void OnCreated() => _animation = Object.Get<Puppet>();

    protected override void OnDisabled() => (_playAdvancedAnimation, _currentClickCount) = (false, 0);

    IEnumerator<Wait> PlayOnce()
    {
        _animation.Play(_onClickState);
        yield return Wait.Seconds(_animation.Length(_onClickState));
        if (!_playAdvancedAnimation) _animation.Play(_defaultState, loop: true);
    }

    IEnumerator<Wait> PlayAll()
    {
        _playAdvancedAnimation = true;
        foreach (var clip in animationsOnMaxClick)
        {
            _animation.Play(clip);
            yield return Wait.Seconds(_animation.Length(clip));
        }
        _animation.Play(_defaultState, loop: true);
        (_playAdvancedAnimation, _currentClickCount) = (false, 0);
    }
}
