namespace Qel.Vo;

/// <summary>Gives plants when tapped and some by itself, until its lifetime ends. While the player holds it, its time stands still.</summary>
public sealed class OnTapGreenhouse : OnTapAction
{
    const float AnimationTime = .6f;
    const int MaxTimerSpawnCount = 10;

    GreenhouseItemData House => (GreenhouseItemData)Target.Data!;
    bool IsGrowing => !Target.IsUserInteracted && StaticTarget!.IsAvailableToAction();

    public override int Ammo() => House.CountTap;

    public override bool Launch()
    {
        if (House.CountTap <= 0) Refuse();
        else if (TryDrop(NearestTiles())) House.CountTap--;
        return true;
    }

    protected override void OnStarted()
    {
        if (House.LifeTimer <= 0)
        {
            DrawInterval();
            (House.LifeTimer, House.CountTap) = (Chance.Between(Target.Param("time_life_min"), Target.Param("time_life_max")), Target.Param("tap_to_drop_count"));
        }
        ActorsHelpers.AnimateScaleAppear(Target, AnimationTime);
        this.On<TimeTickEvent>(OnTimeTick);
    }

    void OnTimeTick(TimeTickEvent e)
    {
        if (!IsGrowing) return;
        House.LifeTimer -= e.SecondsPast;
        if (House.LifeTimer <= 0)
        {
            EventObserversDisposer.ClearEventObservers(this);
            Target.ScaleTo(0, AnimationTime);
            Core.ActorsLayer.DestroyActor(Target, AnimationTime);
            return;
        }
        if (House.TimerSpawnItemCount >= MaxTimerSpawnCount) return;
        House.CurrentSpawnTimer -= e.SecondsPast;
        if (House.CurrentSpawnTimer > 0) return;
        if (TryDrop(Core.GroundLayer.GetFreeTileByRadius(StaticTarget!, 1))) House.TimerSpawnItemCount++;
        DrawInterval();
    }

    void DrawInterval() => House.CurrentSpawnTimer = House.SpawnTimer = Math.Max(1, Chance.Between(Target.Param("time_spawn_min"), Target.Param("time_spawn_max")));

    bool TryDrop(List<TileData> tiles)
    {
        if (tiles.Count == 0)
        {
            SayThereIsNoRoom();
            return false;
        }
        Give(DropConfigStorage.Instance.GetDropByChance(((StaticActorConfig)Target.GetConfig()!).Drop_ID), tiles, AnimationTime);
        PlayAudioEffect(0);
        ReportActivation();
        return true;
    }
}
