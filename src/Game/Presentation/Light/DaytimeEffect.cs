namespace Qel.Vo;

/// <summary>A picture that belongs to the day or to the night.</summary>
public sealed class DaytimeEffect : DaytimeObserver
{
    internal Figure? _targetSprite;
    float _baseAlpha;

    private protected override void Show(float share) => _targetSprite!.Alpha = _baseAlpha * share;

    protected override void OnCreated() => _baseAlpha = (_targetSprite ??= Object.Get<Figure>()).Alpha;
}
