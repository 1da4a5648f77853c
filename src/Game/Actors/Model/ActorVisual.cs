namespace Qel.Vo;

/// <summary>How an actor is drawn, and on which layer.</summary>
public abstract class ActorVisual : Component, IActorComponentInitable
{
    internal string _baseLayer = SortingLayers.Objects, _dragLayer = SortingLayers.Drag;

    public Action? OnSortingGroupUpdate { get; set; }
    public Actor CurrentActor { get; protected set; } = null!;
    public abstract string CurrentSortingLayerName { get; }
    public abstract int CurrentSortingOrder { get; }

    /// <summary>What is seen of it, in the world; nothing while it has no picture.</summary>
    public virtual Box? Bounds => null;

    public virtual void ResetSortingLayers() { }

    public virtual void InitActor(Actor actor) => CurrentActor = actor;

    public virtual void SetDragSorting(bool isDragging) => OnSortingGroupUpdate?.Invoke();
}
