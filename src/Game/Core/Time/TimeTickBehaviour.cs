namespace Qel.Utils;

/// <summary>Raises the tick by which the game's timers run. Time beyond the second is dropped: who needs the real time compares time stamps.</summary>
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
