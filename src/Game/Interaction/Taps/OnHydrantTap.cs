namespace Qel.Vo;

/// <summary>Waters the four neighbouring tiles as soon as the hydrant stands on living land, and then removes it.</summary>
public sealed class OnHydrantTap : OnTapAction
{
    const float SecondsBefore = 5, SecondsToWater = 1, SecondsAfter = 1, AfterEnd = 1.01f, StirSeconds = .6f;
    const int SpoutOrder = -100, StirSwings = 6;
    static readonly Vector3 _stir = new(.12f, 0, 0);

    internal SceneObject _sprite = null!;
    internal Puppet _skeleton = null!;
    bool activated;
    Routine? _launchAnimation;

    public override bool Launch()
    {
        _launchAnimation ??= Run(Pour());
        return true;
    }

    protected override void OnStarted()
    {
        _skeleton.Object.Active = false;
        if (OwnTile is { } own && own.IsAlive()) Activate();
        this.On<OnHealEvent>(OnHeal);
    }

    // Read each time, because the player may carry the hydrant to another tile.
    List<TileData> NeighbourTiles => Core.GroundLayer.GetNeighbours(Target.TilePosition).FindAll(tile => !tile.IsBackground);

    TileData? OwnTile => Core.GroundLayer.GetTileData(Target.TilePosition);

    void OnHeal(OnHealEvent e)
    {
        if (!e.IsFullHeal) return;
        if (e.TileData.position == Target.TilePosition) Activate();
        else if (OwnTile is { } own && !own.IsAlive() && NeighbourTiles.Contains(e.TileData))
        {
            own.HealAbsolute();
            Activate();
        }
    }

    void Activate()
    {
        if (!activated) Run(LaunchLater());
        activated = true;
    }

    IEnumerator<Wait> LaunchLater()
    {
        for (var left = SecondsBefore; left > 0; left--)
        {
            yield return Wait.Seconds(1);
            Stir(1 / left);
        }
        while (StaticTarget!.IsDragged || DragAndDropBuffer.IsActorInActions(Target)) yield return Wait.Frame;
        Launch();
    }

    // Shakes the sleeping hydrant more and more, to show that it will soon be awake.
    void Stir(float strength)
    {
        if (StaticTarget is not { IsDragged: false, VisualRoot: { } shaken }) return;
        Tween.KillAll(shaken, complete: true);
        shaken.PunchPlace(_stir * strength, StirSeconds, StirSwings);
    }

    IEnumerator<Wait> Pour()
    {
        ReportActivation();
        var standing = OwnTile?.Locker.AddLock(new MoveLock());
        try
        {
            _sprite.Active = false;
            _skeleton.Object.Active = true;
            (_skeleton.Layer, _skeleton.Order) = (SortingLayers.Drag, SpoutOrder);
            // Neighbours pour together, and one sound is enough for all of them.
            tapAudioAction.PlayOnce();
            yield return _skeleton.Play("wake");
            _skeleton.Play("pour", loop: true);
            yield return Wait.Seconds(SecondsToWater);
            foreach (var tile in NeighbourTiles) if (!tile.IsUnderClouds && (tile.IsCanBeHealed() || tile.IsCanBeHealedDeadLand())) tile.HealAbsolute();
            tapAudioAction.PlayOnce();
            yield return Wait.Seconds(SecondsAfter);
            yield return _skeleton.Play("end");
            Core.ActorsLayer.DestroyActor(Target, SecondsAfter * AfterEnd);
        }
        // Also runs when the hydrant is sold meanwhile.
        finally { standing?.TryRemoveLocker(); }
    }
}
