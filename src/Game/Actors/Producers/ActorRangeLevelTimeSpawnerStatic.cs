namespace Qel.Vo;

/// <summary>Creates a thing nearby after a random time. Only time that the player spends in this place counts.</summary>
public class ActorRangeLevelTimeSpawnerStatic : ActorStatic
{
    const float GrowSeconds = .4f, LeastSize = .1f;

    internal int _spawnTargetCount;
    int _secondsSpawnFrom, _secondsSpawnTo;

    internal ActorRangeLevelTimeSpawnerStatic() => Build(StaticTemplate(this));

    public ActorStaticType TransferObjectType { get; internal set; }
    public IActorTime? ActorTime => Data as IActorTime;
    public IActorCountLeft? ActorCountLeft => Data as IActorCountLeft;

    public override void Configurate(ActorItemData data)
    {
        base.Configurate(data);
        this.WhenLevelStands(Init);
    }

    public void Init()
    {
        (_secondsSpawnFrom, _secondsSpawnTo) = (this.Param("seconds_from"), this.Param("seconds_to"));
        if (ActorTime is { Time: -1 } time) time.Time = RandomSeconds();
        if (ActorCountLeft is { CountLeft: -1 } left) left.CountLeft = _spawnTargetCount;
        this.On<TimeTickEvent>(OnTimeTick);
    }

    public void OnTimeTick(TimeTickEvent e)
    {
        if (ActorTime is not { } time || ActorCountLeft == null || !GroundLayer.IsLandAlive(TilePosition)) return;
        time.Time -= e.SecondsPast;
        if (time.Time < 1) OnTimeExpire();
    }

    public void OnTimeExpire()
    {
        ActorTime!.Time = RandomSeconds();
        if (!GroundLayer.IsLandAlive(TilePosition)) return;
        if (GroundLayer.GetFreeTileByRadius(this, this.Param("spawn_radius")).FirstOrDefault() is { } tile) Spawn(tile.position);
        else this.SayThereIsNoRoom();
    }

    public void Spawn(Cell spawnPosition)
    {
        if (this.Param("drop_by_time") is { } drop) TransferObjectType = DropConfigStorage.Instance.GetDropByChance(drop);
        ActorsLayer.SpawnNewStaticActor(TransferObjectType, spawnPosition, SpawnCause.Undefined)?.ComeFrom(WorldPosition, GrowSeconds, LeastSize);
        if (ActorCountLeft is { } left) left.CountLeft--;
    }

    int RandomSeconds() => Products.AtLeastASecond(Chance.Whole(_secondsSpawnFrom, _secondsSpawnTo + 1));
}
