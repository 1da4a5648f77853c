namespace Qel.Vo;

/// <summary>Lets the player take the eggs out of the first nest.</summary>
public sealed class OnboardingTutorialCampNest() : OnboardingHoard(words: 42, "nest_tap_finish", firstWords: 40)
{
    protected override bool IsEmpty => FindNest(Actors) == null || !_layersContainer.GroundLayer.HasFreeAliveTiles();

    internal static ActorStatic? FindNest(ActorsLayer actors) => actors.StaticActors.Find(thing => thing.GetActorComponent<OnTapSpecialNest>() is { } nest && nest.Ammo() > 0 && thing.IsAvailableToAction());

    protected override Component? Thing() => FindNest(Actors);

    protected override void Take() => FindNest(Actors)?.OnTapAction();
}
