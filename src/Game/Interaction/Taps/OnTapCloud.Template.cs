namespace Qel.Vo;

partial class OnTapCloud
{
    /// <summary>A cloud over its shadow; the rain falls from it.</summary>
    internal static ActorDynamic New()
    {
        var (actor, picture) = (new ActorDynamic(), new Figure());
        var rain = new Particles { Effect = ArtEffects.Rain() };
        DynamicTemplate(actor, new SpriteRendererActorVisual(), picture, [rain.Hidden()]).Attach(actor);
        return actor.With(new OnTapCloud { _picture = picture, particle = rain }, new ActorPathMovingComponent());
    }
}
