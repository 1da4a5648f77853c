namespace Qel.Vo;

partial class ZoneUnlockActorParticle
{
    readonly Figure _spriteRenderer;
    readonly Particles _particles;

    internal ZoneUnlockActorParticle() => Build(new SceneObject(null, [
        _particles = new Particles { Effect = ArtEffects.StarTrail(), Layer = SortingLayers.Clouds }.Hidden(),
        _spriteRenderer = new Figure { Layer = SortingLayers.Clouds, Order = 1000 },
    ]));
}
