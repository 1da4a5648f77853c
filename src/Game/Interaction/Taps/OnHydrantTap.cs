namespace Qel.Vo;

/// <summary>Waters the four neighbouring tiles as soon as the hydrant stands on living land, and then removes it.</summary>
public sealed class OnHydrantTap : OnTapAction
{
    const float SecondsBefore = 5, AfterEnd = 1.01f;
    const int SpoutOrder = -100;

    internal SceneObject _sprite = null!;
    internal SceneObject _shadow = null!;
    internal Puppet _skeleton = null!;
    internal float _activationDelay = 1, _idleTime = 2;
    internal string _startAnimation = "", _idleAnimation = "", _endAnimation = "", _dieAnimation = "";
    List<TileData> _neighbourTiles = [];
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
        _neighbourTiles = Core.GroundLayer.GetNeighbours(Target.TilePosition).FindAll(tile => !tile.IsBackground);
        if (OwnTile is { } own && own.IsAlive()) Activate();
        this.On<OnHealEvent>(OnHeal);
    }

    TileData? OwnTile => Core.GroundLayer.GetTileData(Target.TilePosition);

    void OnHeal(OnHealEvent e)
    {
        if (!e.IsFullHeal) return;
        if (e.TileData.position == Target.TilePosition) Activate();
        else if (_neighbourTiles.Contains(e.TileData) && OwnTile is { } own && !own.IsAlive())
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
        yield return Wait.Seconds(SecondsBefore);
        Launch();
    }

    IEnumerator<Wait> Pour()
    {
        var cell = Target.TilePosition;
        new OnActivateObjectEvent(Target.Data!.CurType) { Position = new(cell.X, cell.Y, 0) }.Invoke();
        _sprite.Active = _shadow.Active = false;
        _skeleton.Object.Active = true;
        (_skeleton.Layer, _skeleton.Order) = (SortingLayers.Drag, SpoutOrder);
        PlayAudioEffect(0);
        yield return _skeleton.Play(_startAnimation);
        _skeleton.Play(_idleAnimation, loop: true);
        yield return Wait.Seconds(_activationDelay);
        foreach (var tile in _neighbourTiles) if (!tile.IsUnderClouds && (tile.IsCanBeHealed() || tile.IsCanBeHealedDeadLand())) tile.HealAbsolute();
        PlayAudioEffect(0);
        yield return Wait.Seconds(_idleTime - _activationDelay);
        if (_endAnimation != "") yield return _skeleton.Play(_endAnimation);
        if (_dieAnimation != "") yield return _skeleton.Play(_dieAnimation);
        var own = OwnTile;
        Core.ActorsLayer.DestroyActor(Target, (_idleTime - _activationDelay) * AfterEnd);
        own?.Locker.GetLock<MoveLock>()?.TryRemoveLocker();
    }
}
