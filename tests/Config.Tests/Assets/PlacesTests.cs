using System.Text.RegularExpressions;

namespace Config.Tests.Assets;

/// <summary>The drawn maps of all places, with the game's own tables.</summary>
public sealed class PlacesTests
{
    readonly List<(LevelsCatalog.Level Level, LevelPreset Preset)> _places;

    public PlacesTests()
    {
        Tables.FillAll(Path.Combine(AppContext.BaseDirectory, "content", "Configs"));
        AssetCatalogue.List();
        _places = [.. Store.Find<LevelsCatalog>("Levels/LevelsCatalog")!._levels.Select(level => (level, level.LoadLevelPreset()!))];
    }

    [Fact]
    public void Everything_stands_on_land_of_its_own()
    {
        var faults = new List<string>();
        foreach (var (level, preset) in _places)
        {
            var land = preset.MapData.Tiles.ToDictionary(tile => tile.position);
            var taken = new HashSet<Cell>();
            if (land.Count < 30 || preset.MapData.StaticObjects.Count < 3) faults.Add($"{level.LevelId} has {land.Count} cells and {preset.MapData.StaticObjects.Count} things");
            if (preset.LevelBiome != level.Biome || preset.MapData.ID != level.LevelId) faults.Add($"{level.LevelId} is drawn as {preset.MapData.ID}, {preset.LevelBiome}");
            foreach (var item in preset.MapData.StaticObjects)
            {
                if (!land.ContainsKey(item.currentPosition) || !taken.Add(item.currentPosition)) faults.Add($"{level.LevelId}: {item.ObjectType} has no room at {item.currentPosition}");
                if (!Enum.IsDefined(item.ObjectType) || ActorConfigStorage.Instance.GetStaticObject(item.ObjectType) == null) faults.Add($"{level.LevelId}: {item.ObjectType} is no thing");
                if (item is SingleItemStaticSpawnerData { SpawnList.Count: not 3 } || (item.GetType() == typeof(StaticSpawnerItemData) && item is StaticSpawnerItemData { SpawnList.Count: 0 })) faults.Add($"{level.LevelId}: {item.ObjectType} at {item.currentPosition} is empty");
            }
            // Bubbles may float over the sea.
            faults.AddRange(preset.MapData.DynamicObjects.Where(mover => mover is not DynamicBubbleItemData && !land.Keys.Any(cell => new Vector3(GridInfo.Isometric.ToWorld(cell), 0) == mover.currentPosition)).Select(mover => $"{level.LevelId}: {mover.ObjectType} begins at sea"));
            if (preset.MapData.PathLevelData!.LevelPaths!.Count == 0) faults.Add($"{level.LevelId}: nothing drifts by");
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void The_zones_of_the_camp_are_as_large_as_their_table_says()
    {
        var drawing = Store.Find<string>("maps/camp")!;
        var zones = _places[0].Preset.MapData.Tiles.ToLookup(tile => tile.TileGroup);
        var told = Regex.Matches(drawing, @"(\d+): (\d+) cells, (open)?").ToDictionary(zone => int.Parse(zone.Groups[1].Value), zone => (int.Parse(zone.Groups[2].Value), zone.Groups[3].Success ? 0 : 1));
        Assert.Equal(told.OrderBy(zone => zone.Key), zones.ToDictionary(zone => zone.Key, zone => (zone.Count(), zone.Count(tile => tile.TileGroupLeader))).OrderBy(zone => zone.Key));
    }

    [Fact]
    public void Levels_have_their_birds_bubbles_and_locks()
    {
        var second = _places[2].Preset.MapData;
        Assert.Equal([3, 3, 3], second.DynamicObjects.Cast<DynamicBubbleItemData>().Select(bubble => bubble.Actors.Count));
        Assert.Equal(["..o", "2"], [string.Concat(new[] { new Cell(0, 3), new(0, 4), new(0, 5) }.Select(cell => _places[4].Preset.MapData.Tiles.Single(tile => tile.position == cell).IsAlive() ? '.' : 'o')),
            $"{_places[4].Preset.MapData.Tiles.Max(tile => tile.EnergyLock)}"]);
        var (usual, hurried) = (_places[17].Preset.MapData.PathLevelData!, _places[40].Preset.MapData.PathLevelData!);
        Assert.Equal((ActorDynamicType.Stone_fly_seed, 10, true, true), (hurried.ActorType, hurried.TotalCount, hurried.DelayMax < usual.DelayMin, hurried.Speed > usual.Speed));
        Assert.All(_places[4].Preset.MapData.DynamicObjects, bird => Assert.IsType<AnimalItemData>(bird));
    }
}
