namespace Qel.Vo;

/// <summary>Lets a figure appear, stay for a while and leave again. A tap makes it leave at once.</summary>
public sealed class SkeletonInOutStateChanger : Component, ITouched
{
    internal string _inAnimationName = "in", _idleAnimationName = "idle", _outAnimationName = "out";
    internal float _minIdleTime, _maxIdleTime = 5, _minDisableTime, _maxDisableTime = 5;
    SkeletonInOutState _animationState;
    bool _isPlayable;

    public required Puppet _animation { internal get; init; }
    public required Collider _collider { internal get; init; }

    public void ChangeState(SkeletonInOutState state)
    {
        _animationState = state;
        _collider.Enabled = state != SkeletonInOutState.out_state;
        Run(state switch
        {
            SkeletonInOutState.in_state => Come(),
            SkeletonInOutState.idle_state => Stay(),
            SkeletonInOutState.out_state => Leave(),
            _ => throw new ArgumentOutOfRangeException(nameof(state), state, null),
        });
    }

    void ITouched.OnPointerClick(Touch touch)
    {
        if (touch.BeganOnInterface || _animationState == SkeletonInOutState.out_state || !_isPlayable) return;
        StopRoutines();
        ChangeState(SkeletonInOutState.out_state);
    }

    protected override void OnStarted()
    {
        _animation.Enabled = false;
        this.On<LevelBecamePlayableEvent>(_ =>
        {
            _isPlayable = true;
            ChangeState(SkeletonInOutState.in_state);
        });
    }

    // Starts from the beginning, in whatever state the object was deactivated.
    protected override void OnEnabled()
    {
        if (_isPlayable) ChangeState(SkeletonInOutState.in_state);
    }

    IEnumerator<Wait> Come()
    {
        _animation.Clear(1);
        var coming = _animation.Play(_inAnimationName);
        yield return Wait.Frame;
        _animation.Enabled = true;
        yield return coming;
        ChangeState(SkeletonInOutState.idle_state);
    }

    IEnumerator<Wait> Stay()
    {
        _animation.Play(_idleAnimationName, loop: true);
        yield return Wait.Seconds(Chance.Between(_minIdleTime, _maxIdleTime));
        ChangeState(SkeletonInOutState.out_state);
    }

    IEnumerator<Wait> Leave()
    {
        yield return _animation.Play(_outAnimationName);
        _animation.Enabled = false;
        yield return Wait.Seconds(Chance.Between(_minDisableTime, _maxDisableTime));
        ChangeState(SkeletonInOutState.in_state);
    }
}
