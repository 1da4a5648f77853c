namespace Qel.Vo;

/// <summary>A hill that creates clouds.</summary>
public sealed class WeatherHillItemSpawner : ActorRangePlayTimeSpawnerDynamic
{
    const float GrowSeconds = 4;

    internal SceneObject spawnPosition;

    internal WeatherHillItemSpawner() : this(Point().Put(0, -160)) { }

    WeatherHillItemSpawner(SceneObject mouth) : base([mouth]) => spawnPosition = mouth;

    public override void OnTimeExpire()
    {
        if (ActorTime.Time < 1) SpawnItem();
        ActorTime.Time += SecondsSpawn;
    }

    public void SpawnItem()
    {
        GlobalEnums.OneShotSoundType.WeatherHillSpawn.Play();
        if (ActorsLayer.SpawnNewDynamicActor(SpawningObject, spawnPosition.WorldPosition, false, false) is not { } cloud) return;
        ActorsHelpers.AnimateScaleAppear(cloud, GrowSeconds);
        var range = this.Param("float_spawn_range")?.FloatValue ?? 0;
        cloud.TransformPosition += new Vector3(Chance.InDisc() * range, 0);
    }

    public void SpawnCharge(int count)
    {
        for (var i = 0; i < count; i++) SpawnItem();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // The subscription needs no removal, since both components belong to the same object.
        if (Object.Find<OnTapCharges>() is { } charges) charges.OnChargeSpawn += SpawnCharge;
    }
}
