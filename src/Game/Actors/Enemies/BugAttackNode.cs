namespace Qel.Vo;

/// <summary>Crawls to living land and dries it out.</summary>
public sealed class BugAttackNode : BugAiNode
{
    const string FillId = "Locking slider anim";

    GroundTileSlider? _slider;
    SceneObject? _lockParticles;
    TileGameplayLock? _tileLocker;

    public BugAttackNode(ActorBugEnemy bugEnemy, float moveDuration, ICellConverter cellConverter) : base(bugEnemy, moveDuration, cellConverter) =>
        bugEnemy.DisposeActor += OnEnd;

    public static bool IsValidToLockTile(TileData tileData) => tileData.IsAlive() && !tileData.IsUnderClouds && !tileData.Locker.HaveAnyLock();

    /// <summary>Stops at the first tile instead of collecting all, since every bug calls this in every frame.</summary>
    public static bool IsAnythingLeft()
    {
        foreach (var tile in GameLevelManager.CurrentMapData!.Tiles) if (IsValidToLockTile(tile)) return true;
        return false;
    }

    public override void OnStart()
    {
        base.OnStart();
        if (BugEnemy.GroundLayer.GetTilesWithRule(IsValidToLockTile) is { Count: > 0 } tiles) BugEnemy.Run(Attack(Chance.Of(tiles)));
        else CurStatus = NodeStates.FAILURE;
    }

    /// <summary>Removes the bar, the particles and the lock from the tile, also when the bug is driven away.</summary>
    public override void OnEnd()
    {
        if (_slider.IsAlive())
        {
            Tween.KillAll(_slider.Slider);
            _slider.Slider.Object.Active = false;
        }
        if (_lockParticles.IsAlive()) _lockParticles.Destroy();
        FreeTile();
        (_slider, _lockParticles) = (null, null);
    }

    IEnumerator<Wait> Attack(TileData target)
    {
        yield return BugEnemy.CrawlTo(CellConverter.CellToWorld(target.position), MoveSpeed);
        if (!IsValidToLockTile(target))
        {
            CurStatus = NodeStates.FAILURE;
            yield break;
        }
        var seconds = BugEnemy.Parameter("lock_duration");
        SitDown(target, seconds);
        yield return Wait.Seconds(seconds);
        FreeTile();
        CurStatus = TryDrain(target) ? NodeStates.SUCCESS : NodeStates.FAILURE;
    }

    void SitDown(TileData target, float seconds)
    {
        BugEnemy.Play("drain");
        _lockParticles = VFXStorage.InstantiateVFX(VFXStorage.Instance.EnemyLock, BugEnemy.TransformPosition);
        TryDropCurDragged(target.position);
        _tileLocker = target.Locker.AddLock(new TileGameplayLock());
        if ((_slider = BugEnemy.GroundLayer.GetTileAt<GroundTileObject>(target.position)?.LockSlider) == null) return;
        _slider.Slider.Object.Active = true;
        _slider.Slider.Value = 0;
        _slider.UpdateText("");
        _slider.Slider.FillTo(1, seconds).Ease(Ease.Linear).Id(FillId);
    }

    // Ends the drag of a thing whose tile the bug locks, since the player could not put it back there.
    void TryDropCurDragged(Cell tilePosition)
    {
        if (BugEnemy.ActorsLayer.GetStaticActorAt(tilePosition) is { IsDragged: true }) new InputCancelEvent().Invoke();
    }

    void FreeTile()
    {
        _tileLocker?.TryRemoveLocker();
        _tileLocker = null;
    }

    bool TryDrain(TileData target)
    {
        if (!IsValidToLockTile(target)) return false;
        GlobalEnums.OneShotSoundType.BugDrainsLand.Play();
        target.LockTile((int)BugEnemy.Parameter("lock_count"));
        return true;
    }
}
