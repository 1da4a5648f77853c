using Qel.Vo;

/// <summary>Collects things over time and gives one with each tap.</summary>
public sealed class OnTapLargeSkull : OnTapAction
{
    const int MaxItemCout = 6;

    LargeSkullItemData Skull => (LargeSkullItemData)Target.Data!;

    // All large skulls share this row of the table.
    static StaticActorConfig Row => ActorConfigStorage.Instance.GetStaticObject(ActorStaticType.Large_skull)!;

    public override int Ammo() => Skull.CurrentItemCount;

    public override bool Launch()
    {
        if (Ammo() == 0 || StaticTarget!.CurrentTileData?.IsAlive() != true) Refuse();
        else if (NearestTiles() is { Count: > 0 } tiles)
        {
            Give(DropConfigStorage.Instance.GetDropByChance(Row.Drop_ID), tiles);
            PlayAudioEffect(0);
            Skull.CurrentItemCount--;
        }
        else SayThereIsNoRoom();
        return true;
    }

    protected override void OnStarted() => this.On<TimeTickEvent>(OnTimeTick);

    void OnTimeTick(TimeTickEvent e)
    {
        if (Skull.CurrentItemCount >= MaxItemCout) return;
        Skull.CurrentTime += e.SecondsPast;
        if (Skull.CurrentTime < Target.Param("time_to_accumulate")) return;
        Skull.CurrentTime = 0;
        Skull.CurrentItemCount++;
    }
}
