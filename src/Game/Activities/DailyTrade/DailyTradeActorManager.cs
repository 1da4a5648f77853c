namespace Qel.Vo;

/// <summary>Knows what lies in the camp that the trader wants, and hands it over.</summary>
public sealed class DailyTradeActorManager : IDisposable
{
    [Inject] internal IPlaygroundLayersContainer _core = null!;

    public DailyTradeActorManager()
    {
        EventObserversDisposer.BindGameEventObserver<LevelBecamePlayableEvent>(this, _ => TellCount());
        EventObserversDisposer.BindGameEventObserver<DailyTradeTaskUpdateEvent>(this, _ => TellCount());
        EventObserversDisposer.BindGameEventObserver<ActorSpawnEvent>(this, e => OnChanged(e.Actor));
        EventObserversDisposer.BindGameEventObserver<ActorDeleteEvent>(this, e => OnChanged(e.Actor));
        EventObserversDisposer.BindGameEventObserver<OnHealEvent>(this, e => OnChanged(_core.ActorsLayer.GetStaticActorAt(e.TileData.position)));
    }

    public static TradeQuest TradeQuest => PlayerProfile.Instance.QuestModel.TradeQuest;

    public static bool IsTradeDone => !TradeQuest.IsNeedMore;

    /// <summary>Whether the trader still waits for such a thing.</summary>
    public static bool IsWanted(Actor? actor) => OnboardingController.IsTradeAvailable && !IsTradeDone && actor?.Data?.IsCurType(TradeQuest.CurrentTask!.ItemType) == true;

    public int ReadyToTradeActorCount => GetReadyActors().Count;

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    /// <summary>As much as there is and is needed. It flies to a place, or vanishes where it stands.</summary>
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

    // What is being merged is spent already.
    List<Actor> GetReadyActors() => IsTradeDone
        ? []
        : [.. _core.ActorsLayer.GetAvailableToTradeActors(TradeQuest.CurrentTask!.ItemType).Where(actor => !DragAndDropBuffer.IsActorInActions(actor)).Take(TradeQuest.NeedCountToEnd)];
}
