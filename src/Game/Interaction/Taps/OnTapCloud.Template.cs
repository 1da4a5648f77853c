namespace Qel.Vo;

partial class OnTapCloud
{
    /// <summary>A cloud above its shadow, with particles for the rain.</summary>
    internal static ActorDynamic New()
    {
        var (actor, picture) = (new ActorDynamic(), new Figure());
        var rain = new Particles { Effect = ArtEffects.Rain() };
        DynamicTemplate(actor, new SpriteRendererActorVisual(), picture, [rain.Hidden()]).Attach(actor);
        return actor.With(new OnTapCloud { _picture = picture, particle = rain }, new ActorPathMovingComponent());
    }
}
