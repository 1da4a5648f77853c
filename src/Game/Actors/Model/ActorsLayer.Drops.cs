namespace Qel.Vo;

// Creates the things that others give, and handles the events of the layer.
public sealed partial class ActorsLayer
{
    /// <summary>Creates all things of a drop list on free tiles around the producer. Without room for all, creates none and returns false.</summary>
    public bool SpawnDropByRadius(ActorStatic currentActor, int dropID)
    {
        var row = ActorConfigStorage.Instance.GetStaticObject(currentActor.StaticData!.ObjectType);
        if (row is not { SpawnRadius: > 0 and var radius })
        {
            LogError($"Can't get radius parameter from {currentActor.StaticData.ObjectType}");
            return false;
        }
        var tiles = Core.GroundLayer.GetFreeTileByRadius(currentActor, radius);
        var drops = DropConfigStorage.Instance.GetDropsWithEachChance(dropID == 0 ? row.Drop_ID : dropID);
        if (tiles.Count < drops.Sum(drop => drop.Value))
        {
            _gameplayHints?.ShowStylizedHint("[hint_need_more_space]", currentActor.WorldPosition, HintStyle.Red);
            return false;
        }
        var next = 0;
        foreach (var drop in drops)
            for (var i = 0; i < drop.Value; i++)
                SpawnNewStaticActor(drop.StaticDrop, tiles[next++].position, SpawnCause.Undefined)?.FixPos(currentActor.WorldPosition);
        return true;
    }

    /// <summary>Puts resources onto the field that do not fit into the purse.</summary>
    public void SpawnExtraResource(OnExtraResourceGained e)
    {
        new AnalyticResourceOverflowEvent(e.Type).Invoke();
        var free = GetStaticActorAt(e.Position).IsAlive() ? null : Core.GroundLayer.GetNearestFreeAliveTile(e.Position);
        var cell = free?.position ?? e.Position;
        var data = new StaticExtraResourceItemData(cell) { Count = e.Amount, ResourceType = e.Type };
        if (free == null) SpawnNewBubbleWithDrop(CellConverter.CellToWorld(cell), data);
        else AddItemToGame(data, SpawnCause.Undefined);
    }

    public void OnActorSpawned(ActorSpawnEvent e)
    {
        TryAddToLibrary(e.Actor, e.SpawnCause);
        if (e.Actor is ActorStatic && GameLevelManager.IsCampOrInGameActivity() && !Core.GroundLayer.HasFreeAliveTiles()) new AnalyticEventFarmFull().Invoke();
    }

    // Ends drags that a window has interrupted.
    public void OnWindowShow(WindowShowEvent e)
    {
        if (e.Window is not GameSceneUI) return;
        foreach (var actor in StaticActors) actor.SetDragged(false);
    }

    public void OnActorStaticSpawnFail(ActorStaticSpawnFailEvent e)
    {
        if (OnboardingController.IsTradeAvailable) _tutorialManager?.TeachOnce(ContextTutors.StaticSpawnFailed);
    }
}
