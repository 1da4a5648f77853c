namespace Qel.Vo;

/// <summary>Gives one thing with each tap after a rest, and puts gifts around itself from time to time. The first type of the chain does neither.</summary>
public sealed class OnTapToombstone : OnTapTimed
{
    const float GrowSeconds = 1;

    ToombstoneItemData Stone => (ToombstoneItemData)Target.Data!;
    bool IsAsleep => Stone.ObjectType == ActorStaticType.Toombstone_1;
    ActorStaticType TapItem => DropConfigStorage.Instance.GetDrop(GlobalEnums.EventType.tap, (int)Stone.ObjectType)?.StaticDrop ?? 0;

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        if (IsAsleep) return;
        if (Stone.CurrentTimeSpawn <= 0) (Stone.TimeTap, Stone.CurrentTimeTap) = (Target.Param("time_tap"), 0);
        this.On<TimeTickEvent>(OnTimeTick);
        StaticTarget!.WhenLandChanges(UpdatePopup);
    }

    public override bool Launch()
    {
        if (IsAsleep) return true;
        if (Stone.CurrentTimeTap > 0) TellTime(TapItem, Stone.CurrentTimeTap);
        else if (NearestTiles() is { Count: > 0 } tiles)
        {
            Give(TapItem, tiles, GrowSeconds);
            PlayAudioEffect(0);
            Stone.CurrentTimeTap = Stone.TimeTap;
            ReportActivation();
            UpdatePopup();
        }
        else SayThereIsNoRoom();
        return true;
    }

    public void SetTapTimeZero() => Stone.CurrentTimeTap = 0;

    protected override void OnStarted() => UpdatePopup();

    void OnTimeTick(TimeTickEvent e)
    {
        Stone.CurrentTimeTap -= e.SecondsPast;
        UpdatePopup();
        if (!IsOnLivingLand) return;
        Stone.CurrentTimeSpawn -= e.SecondsPast;
        if (Stone.CurrentTimeSpawn > 0) return;
        Core.ActorsLayer.SpawnDropByRadius(StaticTarget!, Target.Param("drop_by_time"));
        Stone.CurrentTimeSpawn = Products.AtLeastASecond(Chance.Whole(Target.Param("time_spawn_min"), Target.Param("time_spawn_max")));
    }

    void UpdatePopup() => ShowReady(!IsAsleep && Stone.CurrentTimeTap <= 0 && IsOnLivingLand ? TapItem : null);
}
