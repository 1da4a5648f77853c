namespace Qel.Vo;

/// <summary>Creates things that drift over the field and can be tapped.</summary>
public sealed class PathMoveController : Component
{
    const int Endless = 1000;
    const float SecondsBetweenQuestions = .1f;

    [Inject] internal IPlaygroundLayersContainer _core = null!;

    /// <summary>While true, all drifting things stop and no new ones appear.</summary>
    public bool IsPaused { get; set; }

    public LevelPathData? PathData => GameLevelManager.CurrentMapData?.PathLevelData;
    public float CurSpeed => IsPaused ? 0 : PathData?.Speed ?? 0;

    public void StartGenerate()
    {
        StopRoutines();
        if (PathData is not { } path) return;
        Run(Generate(Configurate(path)));
        if (GameLevelManager.IsCamp()) StartGenerationAdBubbles(path);
    }

    public void SpawnPathItem(LevelPathData? data, Vector3 spawnPos, Vector3 targetPos)
    {
        if (data == null)
        {
            LogError("PathData is null");
            return;
        }
        if (data.ActorType == ActorDynamicType.Ad_bubble && !HasRoomForVideo()) return;
        var offset = TovelMathUtils.GetRandomPointOnCircle(default);
        if (_core.ActorsLayer.SpawnNewDynamicActor(data.ActorType, spawnPos + offset, false, false) is not { DataDynamic: { } record } actor) return;
        (record.IsMovingOnPath, record.PathTargetPosition) = (true, targetPos + offset);
        actor.UpdatePathMoving();
    }

    static LevelPathData Configurate(LevelPathData data)
    {
        if (GameLevelManager.GetPlayerLevelData() is { } level) data.Configurate(level);
        return data;
    }

    // Ad bubbles use the same paths as the other drifting things.
    void StartGenerationAdBubbles(LevelPathData path)
    {
        if (GeneralConfigStorage.Instance.GetGeneralParam("ad_bubble_delay_min_max")?.IntArrayValue is not [var least, var most, ..]) return;
        Run(Generate(Configurate(new()
        {
            ActorType = ActorDynamicType.Ad_bubble, TotalCount = path.TotalCount, LevelPaths = path.LevelPaths, Speed = 1,
            StartDelayMin = least, DelayMin = least, StartDelayMax = most, DelayMax = most, PerSpawnMin = 1, PerSpawnMax = 1,
        })));
    }

    IEnumerator<Wait> Generate(LevelPathData data)
    {
        if (GameLevelManager.IsCampOrInGameActivity()) data.TotalCount = Endless;
        if (data.TotalCount == 0 || data.ActorType == 0)
        {
            Note($"Spawn stopped 'couse total amount ({data.TotalCount}) or target actor type ({data.ActorType}).");
            yield break;
        }
        while (!IsTimeFor(data.ActorType)) yield return Wait.Seconds(SecondsBetweenQuestions);
        Note($"Start {data.ActorType} spawn process.");
        yield return Wait.Frame;
        while (data.LevelPaths is { Count: > 0 } paths)
        {
            yield return Wait.Seconds(data.GetSpawnRandomTime());
            while (IsPaused || GameplayLockController.IsLocked(GameLock.Gameplay)) yield return Wait.Frame;
            for (var left = Math.Min(Chance.Whole(data.PerSpawnMin, data.PerSpawnMax + 1), data.TotalCount); left > 0; left--)
            {
                var path = Chance.Of(paths);
                SpawnPathItem(data, new(path.From, 0), new(path.To, 0));
                data.DecrementSpawnCount();
            }
        }
    }

    static bool IsTimeFor(ActorDynamicType type) => type == ActorDynamicType.Ad_bubble ? CanShowVideo() : OnboardingController.IsFluffAvailbale;

    static bool CanShowVideo() => AdModel.IsAdConditionComplete && PlayerProfile.Instance.AdModel.CanShowAd(AdViewType.CampBubble);

    bool HasRoomForVideo() => CanShowVideo() && !_core.ActorsLayer.DynamicActors.Exists(actor => actor.DataDynamic?.ObjectType == ActorDynamicType.Ad_bubble);

    static void Note(string text) => Log.Info($"[PathMoveController] {text}");

    static void LogError(string text) => Log.Error($"[PathMoveController] {text}");
}
