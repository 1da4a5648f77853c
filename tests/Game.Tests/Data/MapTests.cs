using static Qel.Vo.GlobalEnums;

namespace Game.Tests.Data;

public sealed class MapTests
{
    readonly List<string> _events = [];

    public MapTests()
    {
        this.On<OnHealEvent>(e => _events.Add($"heal {e.PreviousTileType} {e.HealCount} {e.IsFullHeal}"));
        this.On<TileReadyToActionEvent>(_ => _events.Add("ready"));
        this.On<OnTileLocked>(_ => _events.Add("locked"));
    }

    [Theory]
    [InlineData(TileType.locked, 0, 3, "heal 1", TileType.locked, 1, 3, "heal locked 1 False")]
    [InlineData(TileType.locked, 2, 3, "heal 1", TileType.alive, 3, 3, "ready, heal locked 1 True")]
    [InlineData(TileType.hole, 0, 0, "absolute", TileType.alive, 0, 0, "ready, heal hole 0 True")]
    [InlineData(TileType.alive, 2, 2, "absolute", TileType.alive, 2, 2, "")]
    [InlineData(TileType.alive, 2, 2, "lock 5", TileType.locked, 0, 5, "locked")]
    [InlineData(TileType.death, 0, 0, "lock 1", TileType.death, 0, 1, "")]
    public void Water_and_bugs_change_a_tile(TileType type, int energy, int needs, string what, TileType then, int energyThen, int needsThen, string told)
    {
        var tile = new TileData(type, default, default, default) { CurEnergy = energy, EnergyLock = needs };
        switch (what)
        {
            case "heal 1": tile.HealGroundWater(1, false, true); break;
            case "absolute": tile.HealAbsolute(); break;
            default: tile.LockTile(int.Parse(what[5..])); break;
        }

        Assert.Equal((then, energyThen, needsThen, told), (tile.TileType, tile.CurEnergy, tile.EnergyLock, string.Join(", ", _events)));
    }

    [Fact]
    public void A_tile_is_free_when_every_holder_has_let_go()
    {
        var tile = new TileData(TileType.alive, default, default, default);
        var held = tile.Locker.AddLock(new TileGameplayLock());
        Assert.Same(held, tile.Locker.AddLock(new TileGameplayLock()));
        held.TryRemoveLocker();
        Assert.False(tile.IsAvailableToAction);
        held.TryRemoveLocker();
        Assert.True(tile.IsAvailableToAction);

        var other = tile.Locker.AddLock(new TileGameplayLock());
        held.TryRemoveLocker();
        Assert.True(other.IsLocked && !tile.CanDropActorInTile());
    }

    [Fact]
    public void A_map_finds_its_tiles_and_takes_each_thing_once()
    {
        var map = new MapData { StaticObjects = [null!], DynamicObjects = [], Tiles = [.. new Cell[] { new(0, 0), new(0, 1), new(1, 0) }.Select(cell => new TileData(default, default, default, cell))] };
        map.Initialize();
        map.CacheBaseValues();
        var thing = new StaticItemData(default, (ActorStaticType)4);
        map.AddActor(thing);
        map.AddActor(thing);

        Assert.Equal([new(0, 1), new(1, 0)], map.GetNeighboursOf(new(0, 0)).Select(tile => tile.position));
        Assert.Same(thing, Assert.Single(map.StaticObjects));
    }

    [Fact]
    public void A_level_comes_back_from_its_own_file()
    {
        var folder = Directory.CreateTempSubdirectory();
        var before = LevelBinarySaveManager.LevelSavePath;
        LevelBinarySaveManager.LevelSavePath = Path.Combine(folder.FullName, LevelBinarySaveManager.LevelProgressFolder);
        try
        {
            Assert.Null(LevelBinarySaveManager.GetLevelInProgress(3));
            LevelBinarySaveManager.SaveLevel(new MapData { ID = 3, Tiles = [new(TileType.death, default, default, new(4, 5))], StaticObjects = [], DynamicObjects = [] });
            Assert.Equal(["level3.sav"], Directory.EnumerateFiles(LevelBinarySaveManager.LevelSavePath).Select(Path.GetFileName));
            var map = LevelBinarySaveManager.GetLevelInProgress(3)!;
            Assert.Equal((3, new Cell(4, 5), GameApi.GetCurApiVersion()), (map.ID, map.Tiles[0].position, map.GameApiVersion));
            LevelBinarySaveManager.ClearSaveData(3);
            Assert.Null(LevelBinarySaveManager.GetLevelBinaryFile(3));
        }
        finally
        {
            LevelBinarySaveManager.LevelSavePath = before;
            folder.Delete(true);
        }
    }
}
