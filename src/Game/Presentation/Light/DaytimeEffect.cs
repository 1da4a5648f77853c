namespace Qel.Vo;

/// <summary>Fades a figure in and out with the day or the night.</summary>
public sealed class DaytimeEffect : DaytimeObserver
{
    internal Figure? _targetSprite;
    float _baseAlpha;

    private protected override void Show(float share) => _targetSprite!.Alpha = _baseAlpha * share;

    protected override void OnCreated() => _baseAlpha = (_targetSprite ??= Object.Get<Figure>()).Alpha;
}
