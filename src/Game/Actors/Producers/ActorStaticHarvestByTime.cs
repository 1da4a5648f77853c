namespace Qel.Vo;

/// <summary>A thing that birds can harvest after it has grown for some time.</summary>
public sealed class ActorStaticHarvestByTime : ActorStatic
{
    [Inject] internal ActorTimeTickObserver? _timeTickEventObserver;

    internal ActorStaticHarvestByTime() => Build(StaticTemplate(this));

    HarvestByTimeItemData Harvest => (HarvestByTimeItemData)Data!;

    public override void Configurate(ActorItemData data)
    {
        base.Configurate(data);
        this.WhenLevelStands(() => _timeTickEventObserver?.AddObservable(this, OnTimeTick, false));
    }

    public void OnTimeTick(int seconds)
    {
        if (Harvest.IsReadyToCollect) return;
        Harvest.HarvestTime -= seconds;
        Harvest.IsReadyToCollect = Harvest.HarvestTime <= 0;
    }

    public override void OnCollect() => (Harvest.IsReadyToCollect, Harvest.HarvestTime) = (false, this.Param("harvest_cooldown"));
}
