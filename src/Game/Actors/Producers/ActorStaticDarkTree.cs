namespace Qel.Vo;

/// <summary>Drops its whole list of things at random intervals.</summary>
public sealed class ActorStaticDarkTree : ActorStatic
{
    [Inject] internal ActorTimeTickObserver? _timeTickEventObserver;

    internal ActorStaticDarkTree() => Build(StaticTemplate(this));

    DarkTreeItemData Tree => (DarkTreeItemData)Data!;

    public override void Configurate(ActorItemData data)
    {
        base.Configurate(data);
        this.WhenLevelStands(() =>
        {
            _timeTickEventObserver?.AddObservable(this, DarkTreeCountdown, false);
            if (Tree.Time <= 0) SetRandomTime();
        });
    }

    public void SetRandomTime()
    {
        Tree.GenerateSpawnTime(this.Param("time_min"), this.Param("time_max"));
    }

    public void DarkTreeCountdown(int seconds)
    {
        if (!GroundLayer.IsLandAlive(TilePosition)) return;
        Tree.Time -= seconds;
        if (Tree.Time > 0) return;
        TrySpawn();
        SetRandomTime();
    }

    public void TrySpawn() => ActorsLayer.SpawnDropByRadius(this, Products.DropOf(this));
}
