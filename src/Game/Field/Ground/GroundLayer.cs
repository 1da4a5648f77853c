namespace Qel.Vo;

/// <summary>The ground of all loaded zones. The state of its tiles is kept in the level's map data.</summary>
public sealed partial class GroundLayer : PlaygroundLayer
{
    const float _delay = .2f;
    const GlobalEnums.OneShotSoundType _tileHealSound = GlobalEnums.OneShotSoundType.TileHeal, _tileFullHealSound = GlobalEnums.OneShotSoundType.TileFullHeal;

    internal BorderController _borderController = null!;
    double _lastHeal, _lastFullHeal;
    TileFactory? _tileFactory;

    [Inject] public IPlaygroundLayersContainer LayersContainer { get; internal set; } = null!;

    /// <summary>Called once when all tiles and actors of the level are created.</summary>
    public Action? OnLevelSpawned { get; set; }

    /// <summary>True once the level is loaded completely.</summary>
    public bool IsConfigurated { get; set; }

    internal HealWave HealWave { get; } = new();

    public async Task SpawnTiles(IEnumerable<TileData> tilesToLoad)
    {
        ArgumentNullException.ThrowIfNull(tilesToLoad);
        // Once the factory exists, zones are created without waiting, since the mist over them needs their land in the same frame.
        if (_tileFactory == null)
        {
            var factory = TileFactory.LoadTileFactory();
            await factory.Initialize(GameLevelManager.CurBiome);
            _tileFactory = factory;
        }
        foreach (var tile in tilesToLoad)
        {
            try { AddObjectTile(tile); }
            catch (Exception e) { Log.Warning(e.ToString()); }
        }
    }

    public void AddObjectTile(TileData item)
    {
        var tile = GetTileAt<GroundTileObject>(item.position);
        if (!tile.IsAlive())
        {
            tile = _tileFactory?.CreateTileAt(CellConverter.CellToWorld(item.position), Object);
            if (tile == null || !AddTile(item.position, tile)) return;
        }
        tile.Init(item, LayersContainer.ActorsLayer);
        // Land under clouds is locked until its zone opens.
        if (item.IsUnderClouds && !item.Locker.HaveLock<TileGameplayLock>()) item.Locker.AddLock(new TileGameplayLock());
    }

    public Task GenerateBorders() => _borderController.GenerateBorder(GameLevelManager.CurrentMapData!.Tiles);

    public Task GenerateBorders(int groupId) => _borderController.GenerateBorder(LayersUtility.GetTilesOfGroup(GameLevelManager.CurrentMapData!, groupId));

    public Task UpdateBorders() => _borderController.UpdateBorders();

    public void InvokePostInit(Action action)
    {
        if (IsConfigurated) action(); else OnLevelSpawned += action;
    }

    public void OnTileHealed(OnHealEvent ev)
    {
        GetTileAt<GroundTileObject>(ev.TileData.position)?.OnHeal(ev);
        if (!ev.IsFullHeal)
        {
            PlayHealSound();
            return;
        }
        PlayFullHealSound();
        if (!IsAllOpenTileIsHealed()) return;
        new AllLandHealedEvent().Invoke();
        if (GameLevelManager.IsCampOrInGameActivity()) return;
        UIManager.Instance.Show<MainInfoPanelWindow>(new MainPanelWindowArgs(3, null, LocalizationManager.Instance.Translate("[all_land_healed_label]"))
        {
            // Praises the player when the land looks green, not before.
            StartDelay = GroundTileObject.HealDelay + HealWave.Rest + GroundSpriteAnimationVisual.DissolveSeconds,
        });
    }

    public void PlayHealSound() => Play(_tileHealSound, ref _lastHeal);

    public void PlayFullHealSound() => Play(_tileFullHealSound, ref _lastFullHeal);

    // Passes each event to the one tile that it is about. If every tile listened, a shower of water would make the game stutter.
    protected override void OnStarted()
    {
        this.On<OnHealEvent>(OnTileHealed);
        this.On<OnTileLocked>(e => GetTileAt<GroundTileObject>(e.Tile.position)?.OnTileLocked(e));
    }

    // Limits how often the sound plays, since water heals many tiles in a row.
    static void Play(GlobalEnums.OneShotSoundType sound, ref double last)
    {
        if (Clock.Seconds - last < _delay) return;
        last = Clock.Seconds;
        sound.Play();
    }
}
