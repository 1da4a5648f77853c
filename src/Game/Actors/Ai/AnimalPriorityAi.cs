namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>What a bird was told to come back to, round after round.</summary>
public sealed class AnimalPriorityAi(IPlaygroundLayersContainer core, AnimalAI animalAi)
{
    Actor? _prioritizedActor;

    /// <summary>The class of the order.</summary>
    public Type? PrioritizedAction { get; private set; }
    public bool HavePrioritizedAction => PrioritizedAction != null;

    /// <summary>It goes there again of itself.</summary>
    public bool IsResumeStarted { get; private set; }

    public void SetPrioritizedActor(Actor? target, Type autoAction) => (_prioritizedActor, PrioritizedAction) = (target, autoAction);

    public bool TryResume()
    {
        IsResumeStarted = false;
        if (!HavePrioritizedAction) return false;
        if (!_prioritizedActor.IsAlive())
        {
            Reset();
            return false;
        }
        if (GetPrioritizedTileData() is not { } tile) return false;
        IsResumeStarted = true;
        animalAi.Actor.TargetTile = tile;
        animalAi.Switcher.SwitchToSequence(PrioritizedAction!, false);
        return true;
    }

    public TileData? GetPrioritizedTileData() => _prioritizedActor is ActorStatic actor ? core.GroundLayer.GetTileData(actor.TilePosition) : null;

    public void Reset() => (_prioritizedActor, PrioritizedAction, IsResumeStarted) = (null, null, false);
}
