namespace Qel.Vo;

/// <summary>Base of the effects that fade in by day or by night.</summary>
public abstract class DaytimeObserver : GameTimeObserver
{
    internal bool _isDayEffect;

    public override void OnNext(GameTime time)
    {
        if (GameTimeSimulation.Instance?.DaylightStorage is { } storage) Show(Math.Clamp(CurveOf(storage).At(time.Progress), 0, 1));
    }

    private protected virtual Curve CurveOf(DaylightStorage storage) => _isDayEffect ? storage.DayEffectsCurve : storage.NightEffectsCurve;

    private protected abstract void Show(float share);
}
