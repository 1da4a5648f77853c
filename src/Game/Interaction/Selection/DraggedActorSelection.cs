namespace Qel.Vo;

/// <summary>The frame of the held actor, drawn on the cells where it would be put down.</summary>
public sealed class DraggedActorSelection(ActorSelectionController _actorSelectionController)
{
    // Speed of the frame between cells: fast enough for one step, slow enough to be followed by the eye.
    const float Haste = 30;

    Actor? _draggedActor;
    ActorSelectionContainer? _draggedSelection;
    TutorialActorSortingOverrider? _tutorialActorSortingOverrider;
    bool _isDropValid;

    /// <summary>True from the first press until the selection is cleared.</summary>
    public bool IsDragging { get; private set; }

    public AdditionalSelectionStaticController AdditionalSelection { get; } = new(_actorSelectionController);

    public void StartDrag(Actor actor, TutorialActorSortingOverrider? tutorialActorSortingOverrider)
    {
        IsDragging = true;
        if (!_actorSelectionController.TryAddNewActorSelection(actor, out _draggedSelection)) return;
        (_draggedActor, _tutorialActorSortingOverrider, _isDropValid) = (actor, tutorialActorSortingOverrider, DragAndDropProcess.Instance!.IsCurDropPlaceValid);
        _draggedSelection.SetVisualState(GetVisualStat(_isDropValid));
        _tutorialActorSortingOverrider?.TryOverrideSorting(actor, _draggedSelection.SortingGroup);
        AdditionalSelection.Reset();
        AdditionalSelection.CalculateSelection(actor as ActorStatic, DragAndDropProcess.Instance);
    }

    public void StopDrag()
    {
        if (_draggedActor != null) _actorSelectionController.RemoveActorSelection(_draggedActor);
        AdditionalSelection.Reset();
        (_draggedActor, _draggedSelection, IsDragging) = (null, null, false);
    }

    public void Tick()
    {
        if (!_draggedActor.IsAlive() || _draggedSelection?.CurActor != _draggedActor) return;
        _draggedSelection.Object.WorldPosition = Vector3.Lerp(_draggedSelection.Object.WorldPosition, FindPlace(), 1 - MathF.Exp(-Haste * Clock.Delta));
        _tutorialActorSortingOverrider?.TryOverrideSorting(_draggedActor, _draggedSelection.SortingGroup);
        if (DragAndDropProcess.Instance is not { } process || process.IsCurDropPlaceValid == _isDropValid) return;
        _isDropValid = process.IsCurDropPlaceValid;
        if (_draggedActor is not ActorStatic { IsDragged: false }) _draggedSelection.RefreshVisualState(GetVisualStat(_isDropValid));
    }

    public SelectionVisualState GetVisualStat(bool isDropValid) =>
        !isDropValid ? ActorSelectionStorage.LockedVisualState
        : _draggedActor?.GetConfig() is { } row && ActorsHelpers.IsTopLevelOnMerge(row) ? ActorSelectionStorage.TopObjectState
        : ActorSelectionStorage.ActiveVisualState;

    Vector3 FindPlace() => _draggedActor is ActorStatic { IsDragged: true } thing && DragAndDropProcess.Instance is { } process
        ? thing.TileToWorldPos(process.LastTile)
        : _draggedActor!.TransformPosition;
}
