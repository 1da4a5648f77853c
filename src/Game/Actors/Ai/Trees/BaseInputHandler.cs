namespace Qel.Vo.AI;

/// <summary>Reacts when the player drags or taps a bird.</summary>
public sealed class BaseInputHandler(ActorAnimal _actorDynamic, BehaviourSwitcher _behaviourSwitcher)
{
    bool _isDraggingNow;

    public void OnActorBeginDrag(OnBeginDragActor e)
    {
        if (e.TargetActor != _actorDynamic) return;
        _isDraggingNow = true;
        _behaviourSwitcher.StopCurrent();
    }

    public void OnEndDrag(OnEndDragActor e)
    {
        if (!_isDraggingNow || (e.Dragged != null && e.Dragged != _actorDynamic)) return;
        _isDraggingNow = false;
        var isOverWork = e.Dragged != null && _actorDynamic.GroundLayer.GetTileData(e.TilePosition) != null && !IsSetIdleAfterDrag(DragAndDropProcess.Instance);
        if (isOverWork) return;
        if (e.Dragged == null || _actorDynamic.IsEnoughEnergy) StayHere();
        else _behaviourSwitcher.SwitchToTree();
    }

    /// <summary>A tap makes a bird drop the item that it is carrying away.</summary>
    public void OnActorTap(ActorTapEvent e)
    {
        if (e.TapsCount == 1 && e.TappedActor == _actorDynamic && _actorDynamic.IsLastBehaviourTypeOf(typeof(DragMove))) StayHere();
    }

    /// <summary>False when the bird was dropped on work or for a merge, since both start by themselves.</summary>
    public static bool IsSetIdleAfterDrag(DragAndDropProcess? process) =>
        process == null
        || !(GameLevelManager.IsCampOrInGameActivity() && process.HaveActionByType<DropActionBuild>()
            || process.HaveActionByType<DropActionAttack>() || process.HaveActionByType<DropActionHarvest>() || process.HaveActionByType<DropActionStaticAttack>()
            || process.HaveActionByType<DropActionMergeAnimals>());

    void StayHere() => _behaviourSwitcher.SwitchToSequence(typeof(UserIdleWalkingBehaviours), true);
}
