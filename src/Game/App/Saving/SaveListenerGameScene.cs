namespace Qel.Vo;

/// <summary>Saves the current place whenever its field has changed.</summary>
public sealed class SaveListenerGameScene : SaveListenerBase
{
    [Inject] QuestModuleBase _questModule = null!;

    [Inject] public IPlaygroundLayersContainer Core { get; internal set; } = null!;

    static bool IsBlocking() => DragAndDropBuffer.DropRoutinesCount > 0 || SaveBlockingTransaction.IsBlocking;

    protected override void OnCreated()
    {
        base.OnCreated();
        IsDisabled = true;
        Core.GroundLayer.OnLevelSpawned += OnLevelSpawned;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Core.GroundLayer.OnLevelSpawned -= OnLevelSpawned;
    }

    protected override async Task SaveProcess(bool isForce)
    {
        using var time = TimeDebugger.StartBlockObject(nameof(SaveListenerGameScene));
        if (GameLevelManager.GetPlayerLevelData() is { } level)
        {
            (level.PlayerLevelQuestData = new()).SaveQuests(_questModule.AllMissions);
            await RemoteSaveManager.Instance!.SaveLevel(GameLevelManager.CurrentMapData!);
        }
        await RemoteSaveManager.Instance!.SyncSaveData(isForce);
    }

    // Objects spawned or deleted by merges and drops cause no save of their own, because DropProcessEndEvent follows.
    void OnLevelSpawned()
    {
        SetPendingDelegate(IsBlocking);
        this.On<ActorSpawnEvent>(e => SaveWhen(e.SpawnCause == SpawnCause.Undefined));
        this.On<ActorDeleteEvent>(e => SaveWhen(!DragAndDropBuffer.IsActorInActions(e.Actor)));
        this.On<DropProcessEndEvent>(_ => SaveWhen(true));
    }

    void SaveWhen(bool isChanged)
    {
        if (isChanged) SaveWithNextFrame();
    }
}
