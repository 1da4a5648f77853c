/*
 * Keeps an actor's pictures on the right sorting layer. With a sorting group, only the group is
 * changed; without one, the main picture and the additional ones are changed singly.
 * SetDragSorting goes through Wear, which also lets the optional tutorial overrider act on each
 * changed item.
 */
namespace Qel.Vo;

/// <summary>The look of an actor: one main picture, and others that follow its layer.</summary>
public abstract class RendererActorVisual<T> : ActorVisual where T : Drawn
{
    internal T? _visual;
    /// <summary>
    /// Entries may be null or already destroyed, so each loop checks them before use.
    /// </summary>
    internal List<T?> _additional = [];

    /// <summary>Sorts the parts of the thing as one. Null for things with a single part.</summary>
    internal SortingGroup? _sortingGroup;

    [Inject] internal TutorialActorSortingOverrider? _sortingOverrider;

    /// <summary>
    /// The group is asked first, then the main picture; with neither, the base layer applies.
    /// </summary>
    public override string CurrentSortingLayerName => _sortingGroup?.Layer ?? _visual?.Layer ?? _baseLayer;
    public override int CurrentSortingOrder => _sortingGroup?.Order ?? _visual?.Order ?? 0;
    public override Box? Bounds => _visual.IsAlive() ? _visual.Bounds : null;

    public void AddSpriteRenderToArray(T renderer) => _additional.Add(renderer);

    public void RemoveSpriteRenderFromArray(T renderer) => _additional.Remove(renderer);

    public void SyncAdditionalRendererLayerWithMain()
    {
        // A group sorts its parts as one, so their own layers are left alone.
        if (_sortingGroup != null) return;
        var layer = CurrentSortingLayerName;
        foreach (var renderer in _additional) if (renderer.IsAlive()) renderer.Layer = layer;
    }

    public void ForEachAdditional(Action<T> action)
    {
        foreach (var renderer in _additional) if (renderer.IsAlive()) action(renderer);
    }

    public override void SetDragSorting(bool isDragging)
    {
        Wear(isDragging ? _dragLayer : _baseLayer);
        base.SetDragSorting(isDragging);
    }

    public override void ResetSortingLayers()
    {
        // Resets only the group or the main picture; the additional ones follow at the next
        // SyncAdditionalRendererLayerWithMain.
        if (_sortingGroup != null) _sortingGroup.Layer = _baseLayer;
        else if (_visual.IsAlive()) _visual.Layer = _baseLayer;
    }

    protected override void OnStarted() => SyncAdditionalRendererLayerWithMain();

    void Wear(string layer)
    {
        if (_sortingGroup != null)
        {
            _sortingGroup.Layer = layer;
            // Called after the layer is set, because otherwise that assignment would undo the
            // overrider's choice.
            _sortingOverrider?.TryOverrideSorting(CurrentActor, _sortingGroup);
            return;
        }
        Wear(_visual, layer);
        foreach (var renderer in _additional) Wear(renderer, layer);
    }

    void Wear(T? renderer, string layer)
    {
        if (!renderer.IsAlive()) return;
        renderer.Layer = layer;
        _sortingOverrider?.TryOverrideSorting(CurrentActor, renderer);
    }
}
