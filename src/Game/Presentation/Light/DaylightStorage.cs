namespace Qel.Vo;

/// <summary>The visibility of night effects and day effects over the day.</summary>
public sealed class DaylightStorage
{
    internal Curve _nightEffectsCurve = [1, (1, .2), (0, .29), (0, .76), (1, .86), 1];
    internal Curve _dayEffectsCurve = [0, (0, .25), (1, .36), (1, .68), (0, .8), 0];

    public Curve NightEffectsCurve => _nightEffectsCurve;
    public Curve DayEffectsCurve => _dayEffectsCurve;
}
