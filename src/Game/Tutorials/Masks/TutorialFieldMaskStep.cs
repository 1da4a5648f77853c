namespace Qel.Vo;

/// <summary>Lights some cells, and prevents drops anywhere else.</summary>
public sealed class TutorialFieldMaskStep(IReadOnlyList<Cell> tiles) : TutorialStepBase
{
    readonly List<DropTileLock> _locks = [];
    ActorsLayer? _actors;

    public override bool IsPossible => _actors == null || tiles.Any(cell => _actors.GetStaticActorAt(cell) != null);

    internal override bool NeedsAttention => true;

    public override TutorialWaiter Process(TutorialController controller)
    {
        FinalizeStep();
        foreach (var tile in GameLevelManager.CurrentMapData!.Tiles)
            if (!tiles.Contains(tile.position) && !tile.Locker.HaveLock<DropTileLock>()) _locks.Add(tile.Locker.AddLock(new DropTileLock()));
        var mask = controller.TutorialContext.GetTutorContext<TutorialFieldMask>();
        mask.SetMasks(tiles);
        _actors = mask._playgroundLayers.ActorsLayer;
        return TutorialWaiter.StartNextInstant;
    }

    public override void FinalizeStep()
    {
        foreach (var held in _locks) held.TryRemoveLocker();
        _locks.Clear();
    }
}
