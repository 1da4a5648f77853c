/*
 * Attaches extra components to an actor's object. Animals get sleep particles; static actors are
 * tested against three independent conditions, so one type can receive several extras.
 */
namespace Qel.Vo;

/// <summary>Adds the visual extras of single types of actors.</summary>
static class LookTemplates
{
    internal static void Fit(ActorAnimal bird, ActorSkeletonAnimator animator)
    {
        // The same particles are added to the bird and handed to the animation, so both refer to
        // one effect.
        var dreams = new Particles { Effect = ArtEffects.Sleep() }.Put(20, -120);
        bird.Object.Add(dreams);
        bird.Object.Attach(new SleepAnimation { actorAnimal = bird, actorSkeletonAnimator = animator, _zParticles = dreams });
    }

    internal static void Fit(ActorStatic actor, ActorStaticType type)
    {
        if (type == ActorStaticType.Fountain_unblocked) actor.Object.Attach(new FountainMergeScaleAnimation());
        if (ActorConfigStorage.Instance.GetStaticObject(type) is { Subtype: StaticActorConfig.StaticActorSubtype.Egg }) actor.Object.Attach(new ShakeActorAnimation { _target = actor._visualRoot });
        // The item data is created only to test its class and is not kept.
        if (ActorDataCreator.GenerateStaticItemData(default, type) is BirdhouseItemData) actor.Object.Attach(new LitWindow());
    }
}
