namespace Qel.Vo;

/// <summary>Lifts things that a tutorial talks about over the mask that dims the field.</summary>
public sealed class TutorialActorSortingOverrider : IDisposable
{
    HashSet<Actor> _overridenActors = [];

    public bool IsSortingOverriden(Actor actor) => _overridenActors.Contains(actor);

    public void AddActorOverride(Actor actor)
    {
        _overridenActors.Add(actor);
        actor.ActorVisual?.SetDragSorting(false);
    }

    /// <summary>Takes the place of all before; what is drawn changes with each one's next layer.</summary>
    public void SetActorOverride(IEnumerable<Actor> actors) => _overridenActors = [.. actors];

    public void TryOverrideSorting(Actor actor, SortingGroup sortingGroup)
    {
        if (IsSortingOverriden(actor)) sortingGroup.Layer = SortingLayers.TutorialMask;
    }

    public void TryOverrideSorting(Actor actor, Drawn renderer)
    {
        if (IsSortingOverriden(actor)) renderer.Layer = SortingLayers.TutorialMask;
    }

    public void Dispose()
    {
        foreach (var actor in _overridenActors) if (actor.IsAlive()) actor.ActorVisual?.ResetSortingLayers();
        _overridenActors.Clear();
    }
}
