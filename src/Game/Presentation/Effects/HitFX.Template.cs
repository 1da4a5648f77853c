using System.Diagnostics.CodeAnalysis;

namespace Qel.Vo;

partial class HitFX
{
    [SetsRequiredMembers]
    HitFX(SceneObject effect)
    {
        _effectHolder = effect;
        Build(new SceneObject(null, [effect]).With(new ParticleDestroyer { Duration = (float)ArtEffects.Peck().Seconds + 1, _isAutoDestroy = true }));
    }

    internal static HitFX New() => new(new Particles { Effect = ArtEffects.Peck() });
}
