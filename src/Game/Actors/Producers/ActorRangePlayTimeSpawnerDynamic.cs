namespace Qel.Vo;

/// <summary>Creates a moving actor at fixed intervals.</summary>
public class ActorRangePlayTimeSpawnerDynamic : ActorStatic
{
    int _spawningObjectId;

    [Inject] internal ActorTimeTickObserver? _timeTickObserver;

    internal ActorRangePlayTimeSpawnerDynamic() : this([]) { }

    internal ActorRangePlayTimeSpawnerDynamic(ReadOnlySpan<SceneObject?> parts) => Build(StaticTemplate(this, parts));

    public int SecondsSpawn { get; private set; }
    public ActorDynamicType SpawningObject => (ActorDynamicType)_spawningObjectId;
    public IActorTime ActorTime => (IActorTime)Data!;

    public override void Configurate(ActorItemData data)
    {
        base.Configurate(data);
        this.WhenLevelStands(Init);
    }

    public void Init()
    {
        (SecondsSpawn, _spawningObjectId) = (Products.AtLeastASecond(this.Param("tick_time")), this.Param("spawning_object_id"));
        if (ActorTime.Time == -1) ActorTime.Time = SecondsSpawn;
        Simulate();
        _timeTickObserver?.AddObservable(this, OnTimeTick, false);
    }

    public void OnTimeTick(int seconds)
    {
        ActorTime.Time -= seconds;
        if (ActorTime.Time < 1) OnTimeExpire();
    }

    /// <summary>Creates the actors that were due when the game was saved.</summary>
    public virtual void Simulate()
    {
        while (ActorTime.Time <= 0) OnTimeTick(0);
    }

    public virtual void OnTimeExpire()
    {
        ActorTime.Time += SecondsSpawn;
        ActorsLayer.SpawnNewDynamicActor(SpawningObject, WorldPosition, false, false);
    }
}
