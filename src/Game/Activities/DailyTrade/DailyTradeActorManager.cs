namespace Qel.Vo;

/// <summary>Finds the things in the camp that the trader wants, and hands them over.</summary>
public sealed class DailyTradeActorManager : IDisposable
{
    [Inject] internal IPlaygroundLayersContainer _core = null!;

    public DailyTradeActorManager()
    {
        this.On<LevelBecamePlayableEvent>(_ => TellCount());
        this.On<DailyTradeTaskUpdateEvent>(_ => TellCount());
        this.On<ActorSpawnEvent>(e => OnChanged(e.Actor));
        this.On<ActorDeleteEvent>(e => OnChanged(e.Actor));
        this.On<OnHealEvent>(e => OnChanged(_core.ActorsLayer.GetStaticActorAt(e.TileData.position)));
    }

    public static TradeQuest TradeQuest => PlayerProfile.Instance.QuestModel.TradeQuest;

    public static bool IsTradeDone => !TradeQuest.IsNeedMore;

    /// <summary>Whether the trader's order still needs this kind of thing.</summary>
    public static bool IsWanted(Actor? actor) => OnboardingController.IsTradeAvailable && !IsTradeDone && actor?.Data?.IsCurType(TradeQuest.CurrentTask!.ItemType) == true;

    public int ReadyToTradeActorCount => GetReadyActors().Count;

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    /// <summary>Hands over as many ready things as the order needs. They fly to finishPosition; without one they vanish on the spot.</summary>
    public void GiveItems(Vector3? finishPosition)
    {
        var given = GetReadyActors();
        if (given.Count == 0) return;
        foreach (var actor in given)
        {
            TradeQuest.GotCount++;
            TradingItem.SeeOff(actor, finishPosition);
            _core.ActorsLayer.DestroyActor(actor, 0);
        }
        GlobalEnums.OneShotSoundType.LevelRewardFly.Play();
        if (IsTradeDone) TradeQuest.IncreaseRewardStep();
        TellCount();
    }

    static void TellCount() => new DailyTradeActorsCountUpdateEvent().Invoke();

    static void OnChanged(Actor? actor)
    {
        if (IsWanted(actor)) TellCount();
    }

    // Leaves out things that a drag or a merge is using.
    List<Actor> GetReadyActors() => IsTradeDone
        ? []
        : [.. _core.ActorsLayer.GetAvailableToTradeActors(TradeQuest.CurrentTask!.ItemType).Where(actor => !DragAndDropBuffer.IsActorInActions(actor)).Take(TradeQuest.NeedCountToEnd)];
}
