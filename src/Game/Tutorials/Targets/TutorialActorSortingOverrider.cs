namespace Qel.Vo;

/// <summary>Lifts things that a tutorial talks about over the mask that dims the field.</summary>
public sealed class TutorialActorSortingOverrider : IDisposable
{
    readonly HashSet<Actor> _overridenActors = [];

    public bool IsSortingOverriden(Actor actor) => _overridenActors.Contains(actor);

    public void AddActorOverride(Actor actor)
    {
        _overridenActors.Add(actor);
        actor.ActorVisual?.SetDragSorting(false);
    }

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
