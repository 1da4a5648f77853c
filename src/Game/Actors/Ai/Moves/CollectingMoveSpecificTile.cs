namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Moves to the thing that the player has chosen, and makes the bird return to it later.</summary>
public sealed class CollectingMoveSpecificTile(ActorAnimal animal, float tileCenterOffset, string actionId) : CollectingMove(animal, tileCenterOffset, actionId)
{
    public Type RepeatAction => typeof(CollectingFromSpecificTileBehaviours);

    protected override void Execute()
    {
        var sequence = AnimalAi.PriorityAi.IsResumeStarted ? GlobalEnums.BehaviourSequence.AutoCollecting : GlobalEnums.BehaviourSequence.SpecTileCollecting;
        Log.Info($"Collecting speed {sequence}");
        Speed = SpeedOf(sequence);
        base.Execute();
    }

    protected override TileData? GetNextTargetTile()
    {
        if (GameLevelManager.IsCampOrInGameActivity() && !_dynamicActor.IsEnoughEnergy)
        {
            _dynamicActor.GameplayHints?.ShowStylizedHint("[hint_too_tired]", _dynamicActor.TransformPosition, HintStyle.Red);
            return null;
        }
        if (_dynamicActor.TargetTile is not { } tile) return null;
        AnimalAi.PriorityAi.SetPrioritizedActor(Actors.GetStaticActorAt(tile.position), RepeatAction);
        return tile;
    }

    /// <summary>Skips the limits for birds' own choices, since the player has asked for this thing.</summary>
    protected override bool IsWorthwhile(ActorStatic? plant) => CollectingActionCheck.IsCollectingPossible(_dynamicActor, plant);
}
