/*
 * Works in one of two modes, chosen by playOnHold. While held, the click clip loops until the
 * pointer goes up; otherwise a click runs a routine that plays it once and then returns to the
 * looping default clip.
 */
namespace Qel.Vo;

/// <summary>Plays a clip once for each tap, or for as long as the pointer is held.</summary>
public sealed class SkeletonOnClickStateChanger : Component, ITouched
{
    internal string _defaultState = "idle", _onClickState = "";
    internal bool playOnHold;
    internal GlobalEnums.OneShotSoundType _clickSound = GlobalEnums.OneShotSoundType.ObjectSelection;
    Puppet _animation = null!;

    void ITouched.OnPointerHeld(Touch touch)
    {
        if (playOnHold && !touch.BeganOnInterface) Play(_onClickState);
    }

    void ITouched.OnPointerUp(Touch touch)
    {
        if (playOnHold) Play(_defaultState);
    }

    void ITouched.OnPointerClick(Touch touch)
    {
        if (touch.BeganOnInterface) return;
        _clickSound.PlayOnce();
        // A tap while the click clip still plays gives only the sound, so two routines do not
        // overlap.
        if (!playOnHold && _animation.Playing() != _onClickState) Run(PlayOnce());
    }

    protected override void OnCreated() => _animation = Object.Get<Puppet>();

    IEnumerator<Wait> PlayOnce()
    {
        _animation.Play(_onClickState);
        yield return Wait.Seconds(_animation.Length(_onClickState));
        Play(_defaultState);
    }

    void Play(string clip)
    {
        // Repeated calls with the running clip leave it alone instead of restarting it.
        if (_animation.Playing() != clip) _animation.Play(clip, loop: true);
    }
}
