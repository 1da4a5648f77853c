namespace Qel.Vo;

/// <summary>The same for what flies.</summary>
public sealed class DaytimeParticleEffect : DaytimeObserver
{
    internal Particles? _targetParticle;
    float _baseAlpha;

    // What nobody can see need not fly.
    private protected override void Show(float share)
    {
        _targetParticle!.Alpha = _baseAlpha * share;
        _targetParticle.Enabled = share > 0;
    }

    protected override void OnCreated() => _baseAlpha = (_targetParticle ??= Object.Get<Particles>()).Alpha;
}
