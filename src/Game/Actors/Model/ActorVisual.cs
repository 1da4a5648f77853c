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

    /// <summary>Clouds hang over the land around them, and would hide who works there.</summary>
    internal void SetOverClouds(bool isOver)
    {
        var layer = isOver ? _dragLayer : SortingLayers.Objects;
        if (layer == _baseLayer) return;
        _baseLayer = layer;
        if (!CurrentActor.IsUserInteracted) SetDragSorting(false);
    }

    public virtual void InitActor(Actor actor) => CurrentActor = actor;

    public virtual void SetDragSorting(bool isDragging) => OnSortingGroupUpdate?.Invoke();
}
