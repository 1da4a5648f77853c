namespace Qel.Vo;

/// <summary>The frame of what is held. It lies where that would come to stand.</summary>
public sealed class DraggedActorSelection(ActorSelectionController _actorSelectionController)
{
    // So fast that it reads as one step, so slow that the eye can follow it.
    const float Haste = 30;

    Actor? _draggedActor;
    ActorSelectionContainer? _draggedSelection;
    TutorialActorSortingOverrider? _tutorialActorSortingOverrider;
    bool _isDropValid;

    /// <summary>From the first press until nothing is selected any more.</summary>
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
