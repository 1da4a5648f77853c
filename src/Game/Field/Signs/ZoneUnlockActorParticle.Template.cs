namespace Qel.Vo;

partial class ZoneUnlockActorParticle
{
    readonly Figure _spriteRenderer;
    readonly Particles _particles;

    internal ZoneUnlockActorParticle() => Build(new SceneObject(null, [
        _particles = new Particles { Effect = ArtEffects.StarTrail(), Layer = SortingLayers.Sky }.Hidden(),
        _spriteRenderer = new Figure { Layer = SortingLayers.Sky, Order = 1000 },
    ]));
}
