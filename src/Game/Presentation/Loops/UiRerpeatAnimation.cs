namespace Qel.Vo;

/// <summary>Repeats an interface animation at random intervals.</summary>
public sealed class UiRerpeatAnimation : Component, IFrame
{
    internal Vector2 _repeatInterval = new(3, 6);
    internal string _animationName = "";
    Animator _animator = null!;
    float _nextRepeat;
    bool _isRepeatEnabled;

    public void StartRepeat()
    {
        _isRepeatEnabled = true;
        TryUpdateNextRepeat();
    }

    public void StopRepeat() => (_isRepeatEnabled, _nextRepeat) = (false, 0);

    public void TryUpdateNextRepeat()
    {
        if (_nextRepeat <= 0) _nextRepeat = Chance.Between(_repeatInterval.X, _repeatInterval.Y);
    }

    void IFrame.OnFrame()
    {
        if (!_isRepeatEnabled || (_nextRepeat -= Clock.RealDelta) > 0) return;
        _animator.Play(_animationName);
        TryUpdateNextRepeat();
    }

    protected override void OnCreated() => _animator = Object.Get<Animator>();
}
