namespace Qel.Vo;

/// <summary>Drops that fly together from tile to tile until their water is used up.</summary>
public sealed class WaterGroup : Component
{
    const int SplashCount = 10;
    const float Nowhere = 9999;

    internal IReadOnlyDictionary<IngameActivityType, WaterVFXParticles> _waterVFXDictionary = WaterVFXParticles.All;
    readonly Queue<ParticleDestroyer> _waterSplashQueue = [];
    readonly Stack<WaterDrop> _waterParticlesPool = [];
    readonly List<WaterDrop> _drops = [], _waitingDrops = [];
    WaterGroupLaunchParams _currentParams = new();
    int _busyDrops;

    [Inject] internal IPlaygroundLayersContainer _core = null!;
    [Inject] internal ICellConverter _cellConverter = null!;
    [Inject] internal SaveListenerBase? _saveListener;

    public WaterVFXParticles CurrentParticles =>
        _waterVFXDictionary.GetValueOrDefault(GameLevelManager.GetInGameActivity()) ?? _waterVFXDictionary[IngameActivityType.None];

    public TileData? TargetTile
    {
        get;
        private set => (field, TargetEnemy) = (value, null);
    }

    public ActorBugEnemy? TargetEnemy { get; private set; }
    internal WaterHealAnimator WaterHealAnimator { get; private set; } = null!;
    public bool IsToTile => TargetTile != null;
    public bool IsToEnemy => TargetEnemy.IsAlive();
    internal bool HasTarget => IsToTile || TargetEnemy != null;

    /// <summary>The water that has not reached a tile yet.</summary>
    internal int Power
    {
        get
        {
            var power = 0;
            foreach (var drop in _drops) power += drop.CurrentHealCount;
            return power;
        }
    }

    public void Init(WaterHealAnimator animator, int dropsCount)
    {
        WaterHealAnimator = animator;
        for (var i = 0; i < SplashCount; i++)
        {
            var splash = CurrentParticles.Splash().Hidden();
            Object.Add(splash);
            _waterSplashQueue.Enqueue(splash);
        }
        for (var i = 0; i < dropsCount; i++)
        {
            var drop = CurrentParticles.Drop().Hidden();
            Object.Add(drop);
            drop.Init(this);
            _drops.Add(drop);
            _waterParticlesPool.Push(drop);
        }
    }

    public void Launch(WaterGroupLaunchParams launch)
    {
        _currentParams = launch;
        SetDropTarget(launch.StartPosition);
        for (var i = 0; i < launch.DropsCount; i++)
        {
            var drop = _waterParticlesPool.Pop();
            drop.CurrentHealCount = launch.DropPower;
            _waitingDrops.Add(drop);
        }
        StartWaiting(_ => launch.StartPosition, false);
    }

    /// <summary>Chooses the next target: the nearest dry tile, or an enemy that is nearer to the start of the water. False when there is neither.</summary>
    public bool SetDropTarget(Vector3 startPosition)
    {
        // The map is gone when the player leaves the place during a flight.
        if (GameLevelManager.CurrentMapData == null) return false;
        var from = _currentParams.StartPosition;
        var (tile, enemy) = (WaterHealAnimator.FindThirstyTile(_cellConverter.WorldToCell(startPosition), this), GetClosestEnemy(from));
        if (tile == null && enemy == null) return false;
        var toTile = tile == null ? Nowhere : Vector3.Distance(from, _cellConverter.CellToWorld(tile.position));
        var toEnemy = enemy == null ? Nowhere : Vector3.Distance(from, enemy.TransformPosition);
        if (toTile <= toEnemy) TargetTile = tile; else (TargetTile, TargetEnemy) = (null, enemy);
        return true;
    }

    public ActorBugEnemy? GetClosestEnemy(Vector3 startPosition)
    {
        var (closest, least) = (default(ActorBugEnemy), Nowhere);
        foreach (var actor in _core.ActorsLayer.DynamicActors)
        {
            if (actor is not ActorBugEnemy enemy || !enemy.IsAlive()) continue;
            var distance = Vector3.Distance(startPosition, enemy.TransformPosition);
            if (distance < least) (closest, least) = (enemy, distance);
        }
        return closest;
    }

    public void StartDropMoving(WaterDrop drop, Vector3 startPosition, bool isContinued)
    {
        drop.Object.WorldPosition = startPosition;
        drop.Object.Active = true;
        drop.StartMoving(startPosition, isContinued);
    }

    /// <summary>Collects the drops that have arrived. The last one starts the next flight or ends the group.</summary>
    public void OnDropFlyComplete(WaterDrop drop)
    {
        _waitingDrops.Add(drop);
        if (--_busyDrops > 0) return;
        for (var i = 0; i < _waitingDrops.Count; i++)
            if (_waitingDrops[i].CurrentHealCount < 1) DestroyDrop(_waitingDrops[i--]);
        PlaySplashEffect();
        ContinueFlight();
    }

    public void ContinueFlight()
    {
        if (_waitingDrops.Count > 0 && SetDropTarget(_waitingDrops[0].Object.WorldPosition))
        {
            StartWaiting(drop => drop.Object.WorldPosition, true);
            return;
        }
        while (_waitingDrops.Count > 0) DestroyDrop(_waitingDrops[0]);
        FinishFlight();
    }

    public void FinishFlight()
    {
        WaterHealAnimator.OnGroupFinished(this);
        TargetTile = null;
        // The save at the launch already contains all this water, so the next one can wait until nothing flies any more.
        if (!WaterHealAnimator.IsBusy) _saveListener?.SaveWithNextFrame();
    }

    public void DestroyDrop(WaterDrop drop)
    {
        _waitingDrops.Remove(drop);
        drop.CurrentHealCount = 0;
        drop.Object.Active = false;
        _waterParticlesPool.Push(drop);
    }

    public void PlaySplashEffect()
    {
        if (TargetTile == null) return;
        var splash = _waterSplashQueue.Dequeue();
        _waterSplashQueue.Enqueue(splash);
        splash.Object.WorldPosition = _cellConverter.CellToWorld(TargetTile.position);
        splash.Object.Active = true;
        splash.DeactivateOnFinish();
    }

    void StartWaiting(Func<WaterDrop, Vector3> startOf, bool isContinued)
    {
        var drops = _waitingDrops.ToArray();
        _waitingDrops.Clear();
        _busyDrops = drops.Length;
        foreach (var drop in drops) StartDropMoving(drop, startOf(drop), isContinued);
    }
}
