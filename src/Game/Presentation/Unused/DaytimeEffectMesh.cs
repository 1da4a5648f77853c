namespace Qel.Vo;

/// <summary>Fades a picture on the ground in and out with the day or the night.</summary>
public sealed class DaytimeEffectMesh : DaytimeObserver
{
    internal SpriteMeshWrapper? _targetSprite;
    float _baseAlpha;

    private protected override void Show(float share) => _targetSprite!.Alpha = _baseAlpha * share;

    protected override void OnCreated() => _baseAlpha = (_targetSprite ??= Object.Get<SpriteMeshWrapper>()).Alpha;
}
