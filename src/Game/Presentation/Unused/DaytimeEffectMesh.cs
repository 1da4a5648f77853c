namespace Qel.Vo;

/// <summary>The same for a picture that lies on the ground.</summary>
public sealed class DaytimeEffectMesh : DaytimeObserver
{
    internal SpriteMeshWrapper? _targetSprite;
    float _baseAlpha;

    private protected override void Show(float share) => _targetSprite!.Alpha = _baseAlpha * share;

    protected override void OnCreated() => _baseAlpha = (_targetSprite ??= Object.Get<SpriteMeshWrapper>()).Alpha;
}
