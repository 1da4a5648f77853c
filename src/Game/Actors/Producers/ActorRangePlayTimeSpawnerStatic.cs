namespace Qel.Vo;

/// <summary>Creates a thing nearby after a random playing time, wherever the player is. Missed things are created at the next visit.</summary>
public class ActorRangePlayTimeSpawnerStatic : ActorStatic
{
    internal int _spawnTargetCount;
    int _secondsSpawnFrom, _secondsSpawnTo;

    internal ActorRangePlayTimeSpawnerStatic() => Build(StaticTemplate(this));

    public ActorStaticType TransferObjectType { get; internal set; }
    public IActorTime? ActorTime => Data as IActorTime;
    public IActorCountLeft? ActorCountLeft => Data as IActorCountLeft;
    static long PlayTime => AnalyticSessionManager.PlaytimeSeconds;
    bool IsDue => ActorCountLeft != null && ActorTime is { } deadline && PlayTime >= deadline.Time;

    public override void Configurate(ActorItemData data)
    {
        base.Configurate(data);
        this.WhenLevelStands(Init);
    }

    public void Init()
    {
        (_secondsSpawnFrom, _secondsSpawnTo) = (this.Param("seconds_from"), this.Param("seconds_to"));
        if (ActorTime is { Time: -1 } deadline) deadline.Time = PlayTime + RandomSeconds();
        // Older saves hold the seconds left instead of a deadline. Deadlines are much larger.
        else if (ActorTime is { } saved && saved.Time <= _secondsSpawnTo) saved.Time += PlayTime;
        if (ActorCountLeft is { CountLeft: -1 } left) left.CountLeft = _spawnTargetCount;
        // When there is no room for one missed thing, the others are skipped too.
        while (IsDue)
            if (!TrySpawn()) ActorTime!.Time = PlayTime + RandomSeconds();
        this.On<TimeTickEvent>(OnTimeTick);
    }

    public void OnTimeTick(TimeTickEvent e)
    {
        if (IsDue) OnTimeExpire();
    }

    public void OnTimeExpire() => TrySpawn();

    bool TrySpawn()
    {
        ActorTime!.Time += RandomSeconds();
        if (!GroundLayer.IsLandAlive(TilePosition)) return false;
        if (GroundLayer.GetFreeTileByRadius(this, Radius()).FirstOrDefault() is not { } tile)
        {
            this.SayThereIsNoRoom();
            return false;
        }
        ActorsLayer.SpawnNewStaticActor(TransferObjectType, tile.position, SpawnCause.Undefined)?.FixPos(WorldPosition);
        if (ActorCountLeft is { } left) left.CountLeft--;
        return true;
    }

    int RandomSeconds() => Products.AtLeastASecond(Chance.Whole(_secondsSpawnFrom, _secondsSpawnTo + 1));

    int Radius()
    {
        if (this.Param("spawn_radius") is { } radius) return radius;
        Log.Error($"{StaticData!.ObjectType} dont have radius parameter");
        return 1;
    }
}
