namespace Qel.Vo;

/// <summary>Draws the things that a tutorial is about in front of the dimmed field.</summary>
public sealed class TutorialActorSortingOverrider : IDisposable
{
    HashSet<Actor> _overridenActors = [];

    public bool IsSortingOverriden(Actor actor) => _overridenActors.Contains(actor);

    public void AddActorOverride(Actor actor)
    {
        _overridenActors.Add(actor);
        actor.ActorVisual?.SetDragSorting(false);
    }

    /// <summary>Replaces the list. Each actor is drawn on its new layer only when its sorting is next updated.</summary>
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
