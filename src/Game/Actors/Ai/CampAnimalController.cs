namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>The controller for the camp and trips, where birds get tired and can build.</summary>
public sealed class CampAnimalController : BaseAnimalController
{
    public static bool IsBuildingPossible(ActorStatic lastTappedStatic) => lastTappedStatic is ActorConstruction;

    public override bool IsDoubleTapInteractionPossible(ActorStatic lastTappedStatic) => IsBuildingPossible(lastTappedStatic) || base.IsDoubleTapInteractionPossible(lastTappedStatic);

    public void SplitForBuilding(ActorConstruction construction)
    {
        if (CollectingActionCheck.IsCollectingCountLimitReached(construction)) return;
        foreach (var ai in AnimalAiList)
            if (ai.Actor.IsEnoughEnergy)
                Split(ai, ai.IsLast<CollectingMove>() || ai.IsLast<CollectingMoveSpecificTile>() || ai.IsLast<BuildingMove>() || ai.IsLast<BuildingMoveSpecificTile>());
    }

    protected override void Split(ActorStatic? thing)
    {
        if (thing is ActorConstruction site) SplitForBuilding(site);
        else SplitAnimalsForCollecting(thing, checkForEnergy: true);
    }

    protected override Type OrderFor(ActorStatic? thing) => thing is ActorConstruction ? typeof(SpecificBuildingBehaviours) : base.OrderFor(thing);
}
