namespace Qel.Vo;

/// <summary>Gives a few crystals, one with each tap, and then turns into a star with a reward.</summary>
public sealed class OnTapPurpleStar : OnTapAction
{
    const float GrowSeconds = .4f;

    PurpleStarItemData Star => (PurpleStarItemData)Target.Data!;

    public void SetRespawnItemDrop(List<ActorStaticType> items) => Star.RespawnItemDrop = items;

    public void SetRespawnItem(ActorStaticType type) => Star.RespawnActorStatic = type;

    public override bool Launch()
    {
        if (Star.CrystalCount > 0) DropCrystal();
        if (Star.CrystalCount == 0) BecomeRewardStar();
        return true;
    }

    protected override void OnStarted()
    {
        if (!Star.DataInitialized)
        {
            var row = Target.GetConfig()!.Params;
            (Star.CrystalCount, Star.DataInitialized) = (Chance.Whole(row.GetParam("min_item_count"), row.GetParam("max_item_count")), true);
        }
        if (Star.CrystalCount == 0) BecomeRewardStar();
    }

    void DropCrystal()
    {
        if (NearestTiles() is not { Count: > 0 } tiles)
        {
            SayThereIsNoRoom();
            return;
        }
        var list = DropConfigStorage.Instance.GetDrop(GlobalEnums.EventType.tap, (int)Star.ObjectType)!.Drop_ID;
        Give(DropConfigStorage.Instance.GetDropByChance(list), tiles, GrowSeconds);
        PlayAudioEffect(0);
        Star.CrystalCount--;
    }

    void BecomeRewardStar()
    {
        var (cell, items) = (Star.currentPosition, Star.RespawnItemDrop);
        var type = Star switch
        {
            { RespawnActorStatic: not 0 and var wanted } => wanted,
            { ObjectType: ActorStaticType.purple_star_2 } => ActorStaticType.Star_2,
            { ObjectType: ActorStaticType.purple_star_1 } => ActorStaticType.Star_1,
            _ => ActorStaticType.Undefined,
        };
        using var together = new SaveBlockingTransaction();
        Core.ActorsLayer.DestroyActor(Target, 0);
        if (type == ActorStaticType.Undefined || Core.ActorsLayer.SpawnNewStaticActor(type, cell, SpawnCause.Undefined) is not { } star) return;
        if (items != null) ((StaticSpawnerItemData)star.Data!).SpawnList = items;
        star.GetActorComponent<ActorSpawnScaleAnimation>()?.RunAnimation();
    }
}
