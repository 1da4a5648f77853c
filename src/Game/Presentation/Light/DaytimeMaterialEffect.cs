namespace Qel.Vo;

/// <summary>Fills a material with its flat colour: lit windows. It takes the curves the other way round, so that a "day effect" is one that the day puts out.</summary>
public sealed class DaytimeMaterialEffect : DaytimeObserver
{
    public required Material _targetMaterial { internal get; init; }

    private protected override Curve CurveOf(DaylightStorage storage) => _isDayEffect ? storage.NightEffectsCurve : storage.DayEffectsCurve;

    private protected override void Show(float share) => _targetMaterial.Flatness = share;
}
