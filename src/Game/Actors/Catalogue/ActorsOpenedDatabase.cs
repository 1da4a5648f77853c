namespace Qel.Vo.Data;

/// <summary>Every type that the player has ever had in the camp or in an activity.</summary>
[Serializable]
public sealed class ActorsOpenedDatabase
{
    List<ActorsOpenedDatabaseItem> _itemOpenedNotifications = [];
    List<ActorsOpenedDatabaseItem> _eggsAndNestOpened = [];

    public static event Action OnItemUnlocked = () => { };

    public IReadOnlyList<ActorsOpenedDatabaseItem> ItemOpenedNotifications => _itemOpenedNotifications;
    public ActorConfigStorage StaticObjectsConfigStorage => ActorConfigStorage.Instance;

    public void Init() { }

    public bool TryAddActor(Enum? type, SpawnCause spawnCause) => default;

    public bool TryAddEggOrNest(ActorsOpenedDatabaseItem entry) => default;

    public ActorsOpenedDatabaseItem? GetNotificationForItem(Enum type) => default;

    public ActorsOpenedDatabaseItem? GetNotification(Enum actorType) => default;

    public List<ActorConfig> GetUnclaimedActors() => [];

    public List<ActorConfig> RemoveUnnecessary(List<ActorConfig> actors) => actors;

    public ActorsOpenedDatabaseItem? GetFirstUnclaimedNotification(IngameActivityType activityType) => default;
}
