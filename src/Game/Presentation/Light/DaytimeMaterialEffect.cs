namespace Qel.Vo;

/// <summary>Fills a material with its flat colour, for lit windows. The curves are swapped: with _isDayEffect the fill is shown at night.</summary>
public sealed class DaytimeMaterialEffect : DaytimeObserver
{
    public required Material _targetMaterial { internal get; init; }

    private protected override Curve CurveOf(DaylightStorage storage) => _isDayEffect ? storage.NightEffectsCurve : storage.DayEffectsCurve;

    private protected override void Show(float share) => _targetMaterial.Flatness = share;
}
