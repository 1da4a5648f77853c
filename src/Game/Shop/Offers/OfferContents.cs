namespace Qel.Vo;

/// <summary>What an offer holds: the things of its list, or those that stand on its land.</summary>
static class OfferContents
{
    const int Minute = 60;

    internal static List<(Enum Type, int Count)> Of(ShopItemConfig row) =>
        row.Params.GetParam("prime_zone_id") is { } zone ? OnLand(zone) : [.. DropConfigStorage.Instance.GetDropsById(row.DropId).Select(Of)];

    internal static string Tell((Enum Type, int Count) goods) => goods.Type switch
    {
        ResourceType type => LocalizationManager.Instance.Translate("[info_offer_resources_state_format]", type == ResourceType.Energy ? Minutes(goods.Count) : goods.Count, NameOf(type)),
        _ => LocalizationManager.Instance.Translate("[info_offer_eggs_and_nest_state_format]", goods.Count, ActorsHelpers.GetLocalizedName(goods.Type)),
    };

    internal static string Minutes(int count) => LocalizationManager.Instance.Translate("[offer_enefy_2_time_format]", count);

    static string NameOf(ResourceType type) => LocalizationManager.Instance.Translate(ResourcesHelpers.GetObjectName(type));

    // Free energy is counted in minutes.
    static (Enum, int) Of(DropConfig drop) => drop.Event_type == GlobalEnums.EventType.user_bonus
        ? (ResourceType.Energy, (UserBonusConfigStorage.Instance.GetBonus(drop.Object_id)?.Lifetime ?? 0) / Minute)
        : (drop.DropObject, drop.Value);

    // What stands there comes before what floats in bubbles.
    static List<(Enum, int)> OnLand(int zone)
    {
        if (LevelsCatalog.Instance?.CampPreset?.MapData is not { } camp) return [];
        var land = camp.Tiles.Where(tile => tile.TileGroup == zone && !tile.IsNotPlayable).Select(tile => tile.position).ToHashSet();
        return [.. camp.StaticObjects.Where(item => land.Contains(item.currentPosition)).OrderBy(item => item is StaticSpawnerItemData).SelectMany(TypesIn).CountBy(type => type).Select(types => ((Enum)types.Key, types.Value))];
    }

    static IEnumerable<ActorStaticType> TypesIn(StaticItemData item) => item switch
    {
        StaticSpawnerItemData bubble => bubble.SpawnList,
        SingleItemStaticSpawnerData nest => nest.SpawnList.Take(1).Select(egg => egg.GetNestType()),
        _ => [item.ObjectType],
    };
}
