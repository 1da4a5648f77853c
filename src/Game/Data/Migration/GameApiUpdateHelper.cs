using static Qel.Vo.ActorStaticType;

namespace Qel.Vo.Common.Data;

/// <summary>Steps shared by several updates.</summary>
public static class GameApiUpdateHelper
{
    /// <summary>Finds free cells for an object type and removes them from the free set.</summary>
    internal delegate bool PlaceSearch(ActorStaticType type, HashSet<Cell> free, out Cell place);

    internal static ActorStaticType[] Mushrooms { get; } =
    [
        Mushrooms_4, Mushrooms_5, Mushrooms_6, Mushrooms_7, Mushrooms_8, Mushrooms_2_4, Mushrooms_2_5, Mushrooms_2_6, Mushrooms_2_7,
        Mushrooms_9, Mushrooms_10, Mushrooms_11, Mushrooms_2_8, Mushrooms_2_9, Mushrooms_2_10,
    ];

    internal static ActorStaticType[] Fruit { get; } =
        [Fruit_from_tree_1, Fruit_from_tree_2, Fruit_from_tree_3, Fruit_from_tree_4, Fruit_from_tree_5, Fruit_from_tree_6, Fruit_from_tree_7];

    internal static ActorStaticType[] Grills { get; } =
        [BBQ_grill_1, BBQ_grill_2, BBQ_grill_3, BBQ_grill_4, BBQ_grill_5, BBQ_grill_6, BBQ_grill_7, BBQ_grill_8, BBQ_grill_9, BBQ_grill_10, BBQ_grill_11];

    internal static ActorStaticType[] DragonTrees { get; } = [DragonTrees_4, DragonTrees_5, DragonTrees_6];

    /// <summary>Recreates objects of these types, on the field and in bubbles, so that their records get new fields.</summary>
    public static void UpdateStaticActorDatas(MapData map, ActorStaticType[] types) => Renew(map, type => types.Contains(type) ? type : null);

    public static void UpdateStaticActorDatas<T>(List<T>? list, ActorStaticType[] types) where T : ActorItemData =>
        Renew(list, type => types.Contains(type) ? type : null);

    /// <summary>Recreates objects in the lists where the oldest saves keep unplaced rewards.</summary>
    internal static void UpdateUncollected(PlayerProfile profile, ActorStaticType[] types)
    {
        UpdateStaticActorDatas(profile.CampModel?.UncollectedRewardObjects, types);
        UpdateStaticActorDatas(profile.CampModel?.UncollectedStoreObjects, types);
    }

    public static void ChangeStaticActorDatas<T>(List<T>? list, ActorStaticType changeTo, Predicate<ActorStaticType> predicate) where T : ActorItemData =>
        Renew(list, type => predicate(type) ? changeTo : null);

    internal static void Renew(MapData map, Func<ActorStaticType, ActorStaticType?> newType)
    {
        Renew(map.StaticObjects, newType);
        foreach (var bubble in map.DynamicObjects.OfType<DynamicBubbleItemData>()) Renew(bubble.Actors, newType);
    }

    /// <summary>Recreates each object for which newType returns a type.</summary>
    internal static void Renew<T>(List<T>? list, Func<ActorStaticType, ActorStaticType?> newType) where T : ActorItemData
    {
        for (var i = 0; i < list?.Count; i++)
            if (list[i] is StaticItemData actor && newType(actor.ObjectType) is { } type)
                list[i] = (T)(ActorItemData)ActorDataCreator.GenerateStaticItemData(actor.currentPosition, type);
    }

    internal static void UnlockReachedZones(PlayerProfile profile)
    {
        if (profile.CampModel is not { } camp) return;
        foreach (var zone in ZonesConfigStorage.Instance.GetSortedCampSettings())
            if (camp.SavedBirdPoints >= zone.Animal_points && !camp.AbleToUnlockTileGroups.Contains(zone.Area_id)) camp.AbleToUnlockTileGroups.Add(zone.Area_id);
    }

    /// <summary>Copies zones from the reference map. Also adds their objects: all of them, or, with onlyMoved, those on tiles that changed zone.</summary>
    internal static void RedrawZones(MapData map, MapData referenceMap, int[] zones, bool onlyMoved)
    {
        var drawn = referenceMap.Tiles.Where(tile => zones.Contains(tile.TileGroup)).ToDictionary(tile => tile.position);
        var furnished = new HashSet<Cell>();
        for (var i = 0; i < map.Tiles.Count; i++)
        {
            if (!drawn.TryGetValue(map.Tiles[i].position, out var tile)) continue;
            if (!onlyMoved || map.Tiles[i].TileGroup != tile.TileGroup) furnished.Add(tile.position);
            map.Tiles[i] = tile;
        }
        map.StaticObjects.AddRange(referenceMap.StaticObjects.Where(actor => furnished.Contains(actor.currentPosition)));
    }

    /// <summary>The tiles and objects of each zone, by zone id. Objects outside the land count as part of zone 0, which is always open.</summary>
    public static SortedDictionary<int, CampSaveZoneData> GetZones(MapData map)
    {
        map.Tiles.Sort((one, other) => one.TileGroup.CompareTo(other.TileGroup));
        var (zones, zoneAt) = (new SortedDictionary<int, CampSaveZoneData>(), new Dictionary<Cell, int>());
        foreach (var tile in map.Tiles)
        {
            zoneAt[tile.position] = tile.TileGroup;
            ZoneOf(tile.TileGroup).Tiles.Add(tile);
        }
        foreach (var actor in map.StaticObjects) ZoneOf(zoneAt.GetValueOrDefault(actor.currentPosition)).Actors.Add(actor);
        return zones;

        CampSaveZoneData ZoneOf(int id)
        {
            if (!zones.TryGetValue(id, out var zone)) zones.Add(id, zone = new());
            return zone;
        }
    }

    /// <summary>Copies one zone from the reference map and adds its objects. The player's objects stay.</summary>
    public static void UpdateTargetZone(MapData map, MapData referenceMap, int zoneId)
    {
        var zones = GetZones(referenceMap);
        for (var i = 0; i < map.Tiles.Count; i++)
        {
            if (map.Tiles[i].TileGroup != zoneId) continue;
            var cell = map.Tiles[i].position;
            foreach (var zone in zones.Values)
            {
                if (zone.Tiles.Find(tile => tile.position == cell) is not { } drawn) continue;
                map.StaticObjects.AddRange(zone.Actors.Where(actor => actor.currentPosition == cell));
                map.Tiles[i] = drawn;
            }
        }
    }

    /// <summary>Copies all zones that the player has not opened from the reference map.</summary>
    public static void UpdateClosedZones(MapData map, MapData referenceMap)
    {
        var (zones, drawn, open) = (GetZones(map), GetZones(referenceMap), OpenZones());
        (map.Tiles, map.StaticObjects) = ([], []);
        foreach (var (id, own) in zones)
        {
            // A zone missing in the reference map stays unchanged.
            var zone = open.Contains(id) ? own : drawn.GetValueOrDefault(id, own);
            map.Tiles.AddRange(zone.Tiles);
            map.StaticObjects.AddRange(zone.Actors);
        }
    }

    /// <summary>Copies the whole land from the reference map, and finds new places for the player's objects.</summary>
    public static void ShuffleCamp(MapData map, MapData referenceMap) => ShuffleCamp(map, referenceMap, GroundLayer.TryFindTilePosForActor);

    internal static void ShuffleCamp(MapData map, MapData referenceMap, PlaceSearch search)
    {
        var (zones, drawn, open) = (GetZones(map), GetZones(referenceMap), OpenZones());
        (map.Tiles, map.StaticObjects) = (referenceMap.Tiles, []);
        foreach (var (id, zone) in drawn)
            if (!open.Contains(id)) map.StaticObjects.AddRange(zone.Actors);

        var (carried, free) = (new List<StaticItemData>(), new HashSet<Cell>());
        foreach (var id in open)
        {
            if (!zones.TryGetValue(id, out var zone)) continue;
            carried.AddRange(zone.Actors);
            if (!drawn.TryGetValue(id, out var land)) continue;
            foreach (var tile in land.Tiles.Where(tile => tile.TileType != GlobalEnums.TileType.invisible))
            {
                tile.HealAbsolute();
                free.Add(tile.position);
            }
        }
        foreach (var actor in carried) Place(map, actor, free, search);
    }

    static void Place(MapData map, StaticItemData actor, HashSet<Cell> free, PlaceSearch search)
    {
        if (search(actor.ObjectType, free, out var place))
        {
            actor.currentPosition = place;
            map.StaticObjects.Add(actor);
            return;
        }
        var bubble = LayersUtility.CreateBubbleData(default);
        bubble.AddToSpawn(actor);
        map.DynamicObjects.Add(bubble);
    }

    // Zone 0 and the zones that the player has opened, in the order of opening.
    static List<int> OpenZones() => [.. (PlayerProfile.Instance?.CampModel?.OpenedTileGroups ?? []).Prepend(0).Distinct()];

    public sealed class CampSaveZoneData
    {
        public List<StaticItemData> Actors { get; } = [];
        public List<TileData> Tiles { get; } = [];
    }
}
