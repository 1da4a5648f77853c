namespace Qel.Vo;

/// <summary>Frames all things with which the held one could be merged.</summary>
public sealed class AdditionalSelectionStaticController(ActorSelectionController _selectionController)
{
    readonly List<ActorStatic> _actorStaticsToMerge = [];

    GroundLayer Ground => _selectionController.Core.GroundLayer;

    public void CalculateSelection(ActorStatic? targetActor, DragAndDropProcess dragAndDropProcess)
    {
        if (targetActor == null || dragAndDropProcess.HaveActionByType<DropActionMergeStatic>() || GameplayLockController.IsLocked(GameLock.Gameplay)) return;
        if (targetActor.GetConfig() is not { CanBeMerged: true }) return;
        var alike = _selectionController.Core.ActorsLayer.StaticActors.FindAll(actor => actor != targetActor && actor.StaticData!.ObjectType == targetActor.StaticData!.ObjectType);
        var selected = alike.Where(actor => actor.IsAvailableToAction()).ToHashSet();
        // Things on dry or dead land count only when a merge can reach them from living land beside them.
        foreach (var blocked in alike) if (!selected.Contains(blocked) && CanJoinSelectionProcess(blocked)) selected.UnionWith(FindReachable(targetActor, blocked));
        SetSelection(selected);
    }

    public bool CanJoinSelectionProcess(ActorStatic staticActor) => staticActor.ActorForm.GetFormPosWithCache(staticActor.TilePosition).TrueForAll(cell =>
        Ground.GetTileData(cell) is { IsUnderClouds: false } tile && !tile.Locker.HaveLock<TileGameplayLock>() && !tile.Locker.HaveLock<WaterDropLocker>());

    public void SetSelection(IEnumerable<ActorStatic> actorsToSelect)
    {
        foreach (var actor in actorsToSelect)
        {
            if (!_selectionController.TryAddNewActorSelection(actor, out var selection)) continue;
            selection.SetVisualState(ActorSelectionStorage.ActiveAdditionalVisualState);
            _actorStaticsToMerge.Add(actor);
        }
    }

    public void Reset()
    {
        foreach (var actor in _actorStaticsToMerge) _selectionController.RemoveActorSelection(actor);
        _actorStaticsToMerge.Clear();
    }

    List<ActorStatic> FindReachable(ActorStatic target, ActorStatic blocked)
    {
        var group = new List<ActorStatic>();
        if (blocked.ActorForm.GetFormPos(blocked.TilePosition).Exists(cell => Ground.GetNeighbours(cell).Exists(Ground.IsAvailableToAction)))
            MergeStaticController.FindActorsToMerge(_selectionController.Core, target, blocked.TilePosition, group, []);
        return group;
    }
}
