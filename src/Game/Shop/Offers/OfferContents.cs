namespace Qel.Vo;

/// <summary>The contents of an offer: the goods of its list, or everything on the land that it opens.</summary>
sealed class OfferContents
{
    const int Minute = 60;

    readonly HashSet<Cell> _land = [];

    internal OfferContents(ShopItemConfig row)
    {
        if (row.Params.GetParam("prime_zone_id") is { } zone) (IsLand, Goods) = (true, OnLand(zone));
        else Goods = [.. DropConfigStorage.Instance.GetDropsById(row.DropId).Select(Of)];
    }

    internal bool IsLand { get; }
    internal List<(Enum Type, int Count)> Goods { get; }

    /// <summary>A text with the size of the land.</summary>
    internal string Size => LocalizationManager.Instance.Translate("[info_offer_zone_state_format]", 1, _land.Count);

    /// <summary>The name of the goods; with their count unless there is only one.</summary>
    internal static string Name((Enum Type, int Count) goods) => goods is { Type: not (ResourceType or BonusType), Count: 1 } ? ActorsHelpers.GetLocalizedName(goods.Type) : Tell(goods);

    internal static string Tell((Enum Type, int Count) goods) => goods.Type switch
    {
        BonusType => LocalizationManager.Instance.Translate("[info_offer_naps_state_format]", goods.Count),
        ResourceType type => LocalizationManager.Instance.Translate("[info_offer_resources_state_format]", type == ResourceType.Energy ? Minutes(goods.Count) : goods.Count, NameOf(type)),
        _ => LocalizationManager.Instance.Translate("[info_offer_eggs_and_nest_state_format]", goods.Count, ActorsHelpers.GetLocalizedName(goods.Type)),
    };

    /// <summary>Like Tell, but for birds with their bird power.</summary>
    internal static string Explain((Enum Type, int Count) goods) => goods.Type is ActorDynamicType bird && BirdPointModel.PointsOf(bird) is > 0 and var points
        ? LocalizationManager.Instance.Translate("[info_offer_birds_state_format]", goods.Count, ActorsHelpers.GetLocalizedName(bird), points * goods.Count)
        : Tell(goods);

    internal static string Minutes(int count) => LocalizationManager.Instance.Translate("[offer_enefy_2_time_format]", count);

    static string NameOf(ResourceType type) => LocalizationManager.Instance.Translate(ResourcesHelpers.GetObjectName(type));

    /// <summary>The picture of the goods. Short rests of birds are shown as a house.</summary>
    internal static Enum PictureOf(Enum type) => type is BonusType.bird_fast_refill ? ActorStaticType.Birdhouse_1 : type;

    // Unlimited energy and short rests are counted in minutes.
    static (Enum, int) Of(DropConfig drop)
    {
        if (drop.Event_type != GlobalEnums.EventType.user_bonus) return (drop.DropObject, drop.Value);
        var bonus = UserBonusConfigStorage.Instance.GetBonus(drop.Object_id);
        return (bonus?.BonusType == BonusType.bird_fast_refill ? bonus.BonusType : ResourceType.Energy, (bonus?.Lifetime ?? 0) / Minute);
    }

    static IEnumerable<ActorStaticType> TypesIn(StaticItemData item) => item switch
    {
        StaticSpawnerItemData bubble => bubble.SpawnList,
        SingleItemStaticSpawnerData nest => nest.SpawnList.Take(1).Select(egg => egg.GetNestType()),
        _ => [item.ObjectType],
    };

    // Lists things on the ground before those in bubbles.
    List<(Enum, int)> OnLand(int zone)
    {
        if (LevelsCatalog.Instance?.CampPreset?.MapData is not { } camp) return [];
        _land.UnionWith(camp.Tiles.Where(tile => tile.TileGroup == zone && !tile.IsNotPlayable).Select(tile => tile.position));
        return [.. camp.StaticObjects.Where(item => _land.Contains(item.currentPosition)).OrderBy(item => item is StaticSpawnerItemData).SelectMany(TypesIn).CountBy(type => type).Select(types => ((Enum)types.Key, types.Value))];
    }
}
