namespace Qel.Vo;

/// <summary>Base of the looks of actors. It also sets their layer.</summary>
public abstract class ActorVisual : Component, IActorComponentInitable
{
    internal string _baseLayer = SortingLayers.Objects, _dragLayer = SortingLayers.Drag;

    public Action? OnSortingGroupUpdate { get; set; }
    public Actor CurrentActor { get; protected set; } = null!;
    public abstract string CurrentSortingLayerName { get; }
    public abstract int CurrentSortingOrder { get; }

    /// <summary>The area of the picture in the world; null when there is none.</summary>
    public virtual Box? Bounds => null;

    public virtual void ResetSortingLayers() { }

    /// <summary>Draws the actor above the clouds, which would otherwise hide it on the land beside them.</summary>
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
