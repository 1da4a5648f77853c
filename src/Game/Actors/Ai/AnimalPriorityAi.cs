namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Remembers the work that the player has given a bird, so that the bird returns to it after each round.</summary>
public sealed class AnimalPriorityAi(IPlaygroundLayersContainer core, AnimalAI animalAi)
{
    Actor? _prioritizedActor;

    /// <summary>The class that carries out the order.</summary>
    public Type? PrioritizedAction { get; private set; }
    public bool HavePrioritizedAction => PrioritizedAction != null;

    /// <summary>True when the bird has returned to its work by itself, without a new order.</summary>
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
