using Gaming.ClientUtilities;

namespace Qel.Vo;

/// <summary>Opens a place without the start of the game, for tests, budgets and the gallery. A given map replaces the original one.</summary>
public sealed class FieldHost(int levelId = GameLevelManager.CampLevelID, MapData? map = null) : Component
{
    const string DrawnMap = "DevTools/FieldHost";

    /// <summary>Whether the place is ready to play.</summary>
    public static bool IsPlayable { get; private set; }
    public static IPlaygroundLayersContainer Field => Scene.First<PlaygroundParallelogram>()!;

    static bool IsGoalShown => UIManager.Instance.IsWindowShown<QuestGettingWindow>();

    /// <summary>Changes to another place, or restarts the current one, in the same way as the game.</summary>
    public static async Task GoTo(int levelId, ExitLevelState exit = ExitLevelState.None)
    {
        IsPlayable = false;
        EventObserversDisposer.ClearEventObservers(typeof(FieldHost));
        typeof(FieldHost).On<LevelBecamePlayableEvent>(_ => IsPlayable = true);
        await SceneManager.LoadScene(new LoadingGameSceneBehaviour(levelId, exit));
        await Wait.Until(() => IsPlayable || IsGoalShown, 30);
        // The window with the level's goal pauses the game, so it must be closed.
        if (IsGoalShown) UIManager.Instance.GetWindow<QuestGettingWindow>().OnHidePressed();
        await Wait.Until(() => IsPlayable, 30);
    }

    protected override void OnCreated() => IsPlayable = false;

    protected override void OnStarted() => Begin().Forget();

    async Task Begin()
    {
        SceneManager.Reset();
        GameContent.List();
        if (ActorConfigStorage.Instance.GetStaticObject(ActorStaticType.Plant_1) == null) await ConfigsLocalLoader.LoadLocalConfigs();
        await LoadPlayer();
        AnalyticSessionManager.Configurate();
        // Skips the question for consent.
        AdController.InitController(new());
        await ShopManager.Init();
        if (Scene.First<TimeTickBehaviour>() == null) TimeController.Init();

        LevelsCatalog.Instance = Store.New<LevelsCatalog>("Levels/LevelsCatalog")!;
        if (map != null)
        {
            Store.Add(new Dictionary<string, Func<LevelPreset>> { [DrawnMap] = Drawn });
            LevelsCatalog.Instance._levels.RemoveAll(level => level.LevelId == levelId);
            LevelsCatalog.Instance._levels.Add(new() { _levelId = levelId, _levelPresetResource = DrawnMap, _biome = Biome.Summer, _environmentSceneName = $"Environment{Biome.Summer}" });
        }
        await LevelsCatalog.Instance.Init();
        await GoTo(levelId);
    }

    // When the online services are simulated, the save is stored and loaded again at the next start.
    static async Task LoadPlayer()
    {
        ManagersLocator.Remove<RemoteSaveManager>(null);
        var saves = ManagersLocator.Add<RemoteSaveManager>()!;
        RemoteSaveData? save = null;
        if (HttpTransport.Answers != null)
        {
            await saves.Configurate();
            save = await saves.LoadSaveDataNew();
        }
        saves.UpdateRemoteSaveData(save);
        if (save != null || !PlayerProfile.IsConfigurated) PlayerProfile.Initialize(save == null ? null : await save.ParsePlayerProfile());
        // Offers appear only after some hours of play, so this counts as already reached.
        PlayerProfile.Instance.AnalyticModel.TryCahceSingleTimeEvent("playtime240");
        ManagersLocator.Remove<EnergyManager>(null);
        ManagersLocator.Add<EnergyManager>();
        if (save != null || HttpTransport.Answers == null) return;
        var login = new TaskCompletionSource();
        saves.StartLoginWithOrigin(RemoteSaveManager.SaveOrigin.Guest, _ => login.SetResult());
        await login.Task;
    }

    LevelPreset Drawn()
    {
        var places = map!.Tiles.ConvertAll(tile => GridInfo.Isometric.ToWorld(tile.position));
        var (low, high) = (places.Aggregate(Vector2.Min), places.Aggregate(Vector2.Max));
        return new()
        {
            _data = map, _gridType = GlobalEnums.TileGridType.Isometric, _levelBiome = Biome.Summer,
            _levelData = new() { PublicStartZoomFromTo = new(7.5f), CameraStartPos = (low + high) / 2, ScreenCenter = (low + high) / 2, CameraBoundOffset = (high - low) / 2 + new Vector2(8, 5) },
        };
    }
}
