namespace Qel.Vo;

/// <summary>Fades particles in and out with the day or the night.</summary>
public sealed class DaytimeParticleEffect : DaytimeObserver
{
    internal Particles? _targetParticle;
    float _baseAlpha;

    // Invisible particles are switched off to save time.
    private protected override void Show(float share)
    {
        _targetParticle!.Alpha = _baseAlpha * share;
        _targetParticle.Enabled = share > 0;
    }

    protected override void OnCreated() => _baseAlpha = (_targetParticle ??= Object.Get<Particles>()).Alpha;
}
