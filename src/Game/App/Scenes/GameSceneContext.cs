using Step = Qel.Vo.AnalyticLoadFlowEvent.Step;

namespace Qel.Vo;

/// <summary>The common part of the camp, levels and trips: building the field.</summary>
public abstract class GameSceneContext : SceneContext
{
    const string LongPlayEvent = "playtime60";

    // Objects with a look for each biome register in their first frames; wait so long.
    const int FramesToRegister = 3;

    [Inject] protected CampInfoHolder _infoHolder = null!;
    [Inject] protected IPlaygroundLayersContainer _playground = null!;
    [Inject] protected LayersLoader _layersLoader = null!;
    [Inject] protected CameraBehaviour _cameraBehaviour = null!;
    [Inject] protected QuestModuleBase _legacyQuestModule = null!;
    [Inject] protected BorderController _borderController = null!;
    [Inject] protected PathMoveController _pathMoveController = null!;
    [Inject] protected DecorationController _decorationController = null!;
    [Inject] protected RewardComebackManager _comebackManager = null!;
    [Inject] protected ActorVisualLoadWaiter _actorVisualLoadWaiter = null!;
    [Inject] protected OnTapPopup _onTapPopup = null!;
    [Inject] protected FieldHudContainer _fieldHudContainer = null!;
    LocationAdditionalActorTooltips? _actorTooltips;

    [Inject] public TutorialManager TutorialManager { get; internal set; } = null!;
    [Inject] public RateUsWindowController RateUsWindowController { get; internal set; } = null!;
    public Scene? EnvironmentScene { get; private set; }

    public override void Init()
    {
        UIManager.Instance.Show<GameSceneUI>();
        base.Init();
    }

    public override void Deactivate()
    {
        base.Deactivate();
        _legacyQuestModule.Dispose();
        RateUsWindowController.Dispose();
        _comebackManager.Dispose();
        CheatsWindow.CleanContext(ActiveScene.GameScene);
        EndTooltips();
    }

    /// <summary>Builds the field of the current level. The parameter is the original preset, without the player's changes.</summary>
    public virtual async Task LoadLevel(LevelPreset baseLevelPreset)
    {
        await _infoHolder.PreloadCamp();
        _playground.GroundLayer.IsConfigurated = false;
        _playground.ActorsLayer.Clear();
        _cameraBehaviour.Configurate(GameLevelManager.CurLevelInstance!.LevelData);
        await SpawnObjects(baseLevelPreset);
        _legacyQuestModule.GenerateQuests();
        _pathMoveController.StartGenerate();
        await _actorVisualLoadWaiter.WaitForFinishLoading();
        _playground.GroundLayer.IsConfigurated = true;
    }

    /// <summary>Sets up the parts that only this kind of place has, after the field has been built.</summary>
    public virtual void Configurate(MapData baseLevelMapData) => _actorTooltips = new(_fieldHudContainer, _playground);

    protected override void OnCreated()
    {
        base.OnCreated();
        _curScene = ActiveScene.GameScene;
        AdController.TryInit().Forget();
        this.On<LevelBecamePlayableEvent>(OnLevelPlayableEvent);
        if (!PlayerProfile.Instance.AnalyticModel.IsEventRaised(LongPlayEvent))
            this.On<AnalyticEventBase>(e =>
            {
                if (e.EventName == LongPlayEvent) AdController.TryChangeCacheVideoState();
            });
    }

    // Tooltips listen outside the scene, so they must also end when Deactivate was never called.
    protected override void OnDestroyed() => EndTooltips();

    protected virtual void EndTooltips() => _actorTooltips?.Dispose();

    protected virtual void OnLevelPlayableEvent(LevelBecamePlayableEvent e)
    {
        RateUsWindowController.UpdateAllowReturnToCamp();
        _onTapPopup.Hide();
    }

    async Task SpawnObjects(LevelPreset baseLevelPreset)
    {
        var (level, map) = (GameLevelManager.CurLevelInstance!, GameLevelManager.CurrentMapData!);
        if (GameLevelManager.IsCamp()) level.LevelBiome = Biome.Summer;
        LayersUtility.UpdateCloudedState(map);
        DynamicBubbleMergeController.MergeDuplicates(map);
        ZoneAutoclaimRewardModule.TransformFieldTotemsToReward(map);
        await _layersLoader.Initialize();
        _layersLoader.StartListen();

        var entry = LevelsCatalog.Instance!.GetLevel(GameLevelManager.CurLevelID)!;
        using (new AnalyticLoadFlowEvent(Step.GameplaySpawnedFieldDecorations, true))
            if (entry.IsNeedGenerateDecoration) await SpawnDecorations(map, baseLevelPreset.MapData);

        var spawned = _playground.GroundLayer.OnLevelSpawned;
        _playground.GroundLayer.OnLevelSpawned = null;
        spawned?.Invoke();

        using (new AnalyticLoadFlowEvent(Step.GameplayLoadedEnvScene, true)) EnvironmentScene = await Scene.OpenBeside(entry.EnvironmentSceneName);
        for (var i = 0; i < FramesToRegister; i++) await Wait.Frame;
        using (new AnalyticLoadFlowEvent(Step.GameplayBiomeLoaded, true))
            if (BiomeManager.Instance is { } dresser) await dresser.SetBiome(level.LevelBiome);
        if (!GameLevelManager.IsCampOrInGameActivity()) PlayerProfile.Instance.CampModel.CampBiome = level.LevelBiome;
    }

    async Task SpawnDecorations(MapData map, MapData baseMap)
    {
        foreach (var level in Enum.GetValues<GlobalEnums.TileLevel>())
        {
            if (baseMap.GetDecorationLevel(level) is { Count: > 0 } tiles)
            {
                await _decorationController.GenerateDecorations(level, tiles, baseMap);
                await _borderController.GenerateBorder(tiles);
            }
            map.SetDecorationLevel(level, []);
        }
    }
}
