/*
 * Records each type once, when TryAddActor first meets it in the camp or on a trip, and puts eggs
 * and nests into a second list as well. The lookups find an entry by its type, and the unclaimed
 * queries join the entries with their rows in ActorConfigStorage to choose what the library or a
 * trip should show. Other code changes the flags on the entries themselves, so the lookups hand
 * out the stored objects.
 */
namespace Qel.Vo.Data;

/// <summary>All types that the player has ever had in the camp or on trips.</summary>
[Serializable]
public sealed class ActorsOpenedDatabase
{
    List<ActorsOpenedDatabaseItem> _itemOpenedNotifications = [];
    List<ActorsOpenedDatabaseItem> _eggsAndNestOpened = [];

    /// <summary>
    /// Starts with an empty handler, so it can be raised without a null check. It is static, so
    /// handlers stay attached until they are removed, whichever profile is loaded.
    /// </summary>
    public static event Action OnItemUnlocked = () => { };

    public IReadOnlyList<ActorsOpenedDatabaseItem> ItemOpenedNotifications => _itemOpenedNotifications;
    public ActorConfigStorage StaticObjectsConfigStorage => ActorConfigStorage.Instance;

    public void Init() { }

    /// <summary>Adds a type. True when it is new to the player.</summary>
    public bool TryAddActor(Enum? type, SpawnCause spawnCause)
    {
        if (!GameLevelManager.IsCampOrInGameActivity()) return false;
        // A null type fails the pattern too, so it ends here like a type that is already recorded.
        if (type is not (ActorStaticType or ActorDynamicType) || GetNotificationForItem(type) != null) return false;
        // The cast that does not match gives null and so 0, which leaves just one of the two
        // fields set. CurActorType relies on that.
        var entry = new ActorsOpenedDatabaseItem { StaticObjectType = type as ActorStaticType? ?? 0, DynamicObjectType = type as ActorDynamicType? ?? 0 };
        // These two events are invoked before the entry is stored, so a listener that runs at once
        // does not find the type yet. OnItemUnlocked comes last, when both lists are up to date.
        new ActorUnlockEvent().Invoke();
        new AnalyticItemUnlockEvent(entry, spawnCause).Invoke();
        _itemOpenedNotifications.Add(entry);
        TryAddEggOrNest(entry);
        OnItemUnlocked();
        return true;
    }

    public bool TryAddEggOrNest(ActorsOpenedDatabaseItem entry)
    {
        if (!GameLevelManager.IsCampOrInGameActivity()) return false;
        if (!ActorsHelpers.IsEgg(entry.CurActorType) && !ActorsHelpers.IsNest(entry.CurActorType)) return false;
        // This is the same object as in the main list, so a flag set through one list shows in the
        // other.
        _eggsAndNestOpened.Add(entry);
        return true;
    }

    public ActorsOpenedDatabaseItem? GetNotificationForItem(Enum type)
    {
        // The enum's own type is checked along with its value, because a static and a dynamic type
        // can share a number.
        foreach (var entry in _itemOpenedNotifications)
            if (type is ActorStaticType thing && entry.StaticObjectType == thing || type is ActorDynamicType bird && entry.DynamicObjectType == bird) return entry;
        return null;
    }

    /// <summary>
    /// Unlike GetNotificationForItem, this also searches the eggs and nests when the main list has
    /// no match.
    /// </summary>
    public ActorsOpenedDatabaseItem? GetNotification(Enum actorType) =>
        _itemOpenedNotifications.Find(entry => entry.CurActorType.Equals(actorType)) ?? _eggsAndNestOpened.Find(entry => entry.CurActorType.Equals(actorType));

    /// <summary>True until the player opens his first gift in the library.</summary>
    internal bool HasOnlyUnopenedGifts => _itemOpenedNotifications.Count > 0 && !_itemOpenedNotifications.Exists(entry => entry.IsCollected);

    /// <summary>The table rows of types whose gift in the library has not been opened.</summary>
    public List<ActorConfig> GetUnclaimedActors() =>
        RemoveUnnecessary([.. _itemOpenedNotifications.Where(entry => !entry.IsCollected).Select(entry => ActorConfigStorage.Instance.GetActorConfig(entry.CurActorType)!)]);

    /// <summary>
    /// Changes the list it is given and returns that same list, so pass a copy if the full one is
    /// still needed. Null rows, from types without a config, are dropped here.
    /// </summary>
    public List<ActorConfig> RemoveUnnecessary(List<ActorConfig> actors)
    {
        var activity = GameLevelManager.GetInGameActivity();
        actors.RemoveAll(row => row == null || !IsNeeded(row, activity));
        return actors;
    }

    public ActorsOpenedDatabaseItem? GetFirstUnclaimedNotification(IngameActivityType activityType)
    {
        // For None there are no special chains, so just rows that belong to no trip can match. For
        // a trip, a bird from elsewhere also matches when its chain is listed in the trip's
        // config.
        var birds = activityType == IngameActivityType.None ? null : IngameActivityConfigStorage.Instance.GetIngameActivityConfig(activityType)?.specific_birds_chains;
        return _itemOpenedNotifications.Find(entry => !entry.IsClaimed && ActorConfigStorage.Instance.GetActorConfig(entry.CurActorType) is { } row
            && (birds?.Contains(row.Merge_chain_id) == true || row.IngameActivityType == activityType));
    }

    /// <summary>
    /// In the camp, bird chains and nests pass whatever their tab or trip. Other rows must belong
    /// to the current place and have a discovery tab other than 0.
    /// </summary>
    static bool IsNeeded(ActorConfig row, IngameActivityType activity) =>
        GameLevelManager.IsCamp() && (ActorConfigStorage.Instance.IsBirdChain(row) || ActorsHelpers.IsNest(row.ObjectTypeGeneric))
        || row.IngameActivityType == activity && row.Discovery_tab != 0;
}
