namespace Qel.Utils;

/// <summary>Raises a tick each second for the game's timers. Ticks lag behind real time, so exact timers must compare time stamps.</summary>
public sealed class TimeTickBehaviour : Component, IFrame
{
    double _lastTick;
    readonly TimeTickEvent _timeTickEvent = new();

    public void OnFrame()
    {
        if (Clock.RealSeconds - _lastTick < 1) return;
        _timeTickEvent.SecondsPast = TimeController.IsGameplayPaused ? 0 : TimeController.SecondTickScaled;
        _timeTickEvent.Invoke();
        _lastTick = Clock.RealSeconds;
    }

    protected override void OnCreated() => _lastTick = Clock.RealSeconds;
}
