/*
 * Asks the ground of one small land for tiles and checks which ones come back and in what order.
 * xUnit makes a new object for each case, so each has its own land and may change it. The
 * constructor fills the tables, puts the plants and the totem on the map, opens the land and waits
 * for its ground, and then sets the clouds and the lock. The tests read through Ground, and At
 * reaches the tile records behind it.
 */
using Gallery;
using static Qel.Vo.ActorStaticType;

namespace Field.Tests.Grid;

/// <summary>All searches, on one small land.</summary>
public sealed class SearchTests : IDisposable
{
    readonly HeadlessHost _host;
    readonly Land _land;

    // The tile (4, 0) lies under clouds, and (3, 0) is reserved. Plants stand on (0, 0) and (4, 2), a totem on the four cells from (1, 1).
    readonly MapData _map = Land.Map(0, 0, 0, GlobalEnums.TileSubType.CampGrass,
        "o.#O.,",
        "......",
        "......",
        "......");

    public SearchTests()
    {
        Config.Tests.Tables.FillAll(Path.Combine(AppContext.BaseDirectory, "content", "Configs"));
        // The profile is shared by all cases, so only the first one initializes it.
        if (!PlayerProfile.IsConfigurated) PlayerProfile.Initialize(null);
        foreach (var (x, y, type) in new[] { (0, 0, Plant_1), (4, 2, Plant_2), (1, 1, Totem) }) _map.StaticObjects.Add(ActorDataCreator.GenerateStaticItemData(new(x, y), type));
        _land = new(_map, Biome.Camp);
        _host = new(() => _land);
        // The tiles are changed only once the ground is configured.
        _host.WaitFor(() => Ground.IsConfigurated);
        At(4, 0).SetCloudedSilent(true);
        At(3, 0).Locker.AddLock(new TileGameplayLock());
    }

    GroundLayer Ground => _land.GroundLayer;

    /// <summary>
    /// xUnit calls this after each case, which closes the host before the next land is opened.
    /// </summary>
    public void Dispose() => _host.Dispose();

    TileData At(int x, int y) => _map.Tiles.Single(tile => tile.position == new Cell(x, y));

    ActorStatic LargeOne => _land.ActorsLayer.GetStaticActorAt(new Cell(1, 1))!;

    /// <summary>
    /// Each entry has a name for the failure message, the search, and the cells in the expected
    /// order. The area from (2, 0) to (4, 1) has six cells, but (2, 1) is under the totem, (3, 0)
    /// is reserved and (4, 0) is clouded, which leaves three. Plain neighbours also include taken
    /// and reserved tiles. The list round the large thing is sorted by TileData's own order, X
    /// rising and then Y falling.
    /// </summary>
    public static TheoryData<string, Func<SearchTests, IEnumerable<TileData>>, string> Lists => new()
    {
        { "neighbours at a corner", t => t.Ground.GetNeighbours(new Cell(0, 0)), "0,1 1,0" },
        { "neighbours, in order", t => t.Ground.GetNeighbours(t.At(3, 1)), "3,2 4,1 2,1 3,0" },
        { "free ones round a cell, itself first", t => t.Ground.GetNeighboursFreeTileData(new(4, 1)), "4,1 3,2 5,2 5,1 5,0 3,1" },
        { "round a taken cell", t => t.Ground.GetNeighboursFreeTileData(new(0, 0)), "0,1 1,0" },
        { "free ones of some", t => t.Ground.GetFreeAliveTiles([t.At(5, 0), t.At(0, 0), t.At(1, 3), t.At(0, 3)]), "5,0 1,3" },
        { "free", t => t.Ground.GetFreeAliveTiles(), "1,3 4,3 0,2 3,2 5,2 0,1 3,1 4,1 5,1 1,0 2,0 5,0" },
        { "the nearest free", t => t.Ground.GetNearestFreeAliveTiles(new(5, 0)).Take(2), "5,0 5,1" },
        { "dead", t => t.Ground.GetNearestDeadTiles(new(5, 3)), "3,3 2,3" },
        { "dead, but no hole", t => t.Ground.GetNearestDeadNotHoleTiles(new(5, 3)), "2,3" },
        { "dry", t => t.Ground.GetNearestLockedTiles(default), "0,3" },
        { "under clouds", t => t.Ground.GetTilesWithRule(tile => tile.IsUnderClouds), "4,0" },
        { "from corner to corner", t => t.Ground.GetSetTileDataByArea(new(2, 0), new(4, 1)), "2,0 3,1 4,1" },
        { "round a large thing", t => t.Ground.GetFreeTileByRadius(t.LargeOne, 1).Order(), "0,2 0,1 1,3 1,0 2,0 3,2 3,1" },
        { "with a plant or a totem", t => t.Ground.GetTilesWithActor<ActorStatic>(), "1,2 2,2 4,2 1,1 2,1 0,0" },
    };

    [Theory(DisableDiscoveryEnumeration = true)]
    [MemberData(nameof(Lists))]
    public void A_list_holds_what_its_name_says_in_its_order(string search, Func<SearchTests, IEnumerable<TileData>> find, string expected)
    {
        // The name is compared along with the cells so that a failure shows which search it was.
        Assert.Equal((search, expected), (search, string.Join(" ", find(this).Select(tile => $"{tile.position.X},{tile.position.Y}"))));
        Assert.Empty(_host.Errors);
    }

    [Theory]
    [InlineData(Plant_3, 5, 3, true, 4, 2)]
    [InlineData(Plant_3, 0, 1, true, 0, 0)]
    [InlineData(Chicken_nest, 5, 1, false, 5, 1)]
    public void Things_are_dropped_beside_the_nearest_of_their_kind(ActorStaticType type, int x, int y, bool isThere, int nearX, int nearY)
    {
        // Plant_3 finds the other plants although none of them is a Plant_3. For the nest there is
        // nothing of its kind: the answer is false, and the list still begins with the cell that
        // was asked for.
        Assert.Equal(isThere, Ground.TryGetNearestStaticChainTile(type, new(x, y), out var tiles));
        // Any tile one step from the nearest plant will do, so the distance is checked and not the
        // cell.
        Assert.Equal(isThere ? 1 : 0, Math.Abs(tiles[0].position.X - nearX) + Math.Abs(tiles[0].position.Y - nearY));
    }

    [Theory]
    [InlineData(0, 0, "game living action")]
    [InlineData(0, 1, "game living action free")]
    [InlineData(2, 2, "game living action")]
    [InlineData(3, 0, "game living")]
    [InlineData(4, 0, "game living")]
    [InlineData(0, 3, "game")]
    [InlineData(3, 3, "game")]
    [InlineData(5, 3, "")]
    [InlineData(9, 9, "")]
    public void A_tile_is_what_its_record_says(int x, int y, string expected)
    {
        var cell = new Cell(x, y);
        (string, bool)[] answers =
        [
            ("game", Ground.IsGameTile(cell)), ("living", Ground.IsLandAlive(cell)), ("action", Ground.IsAvailableToAction(cell)), ("free", Ground.IsFreeAlive(Ground.GetTileData(cell))),
        ];
        Assert.Equal(expected, string.Join(" ", answers.Where(answer => answer.Item2).Select(answer => answer.Item1)));
        // The cell and its place in the world must lead to the same tile. For (9, 9), outside the
        // land, null is expected directly.
        Assert.Equal(Ground.GetTileAt<GroundTileObject>(cell), x == 9 ? null : Ground.GetTileAt(_land.GroundLayer.CellConverter.CellToWorld(cell)));
    }

    [Fact]
    public void A_large_thing_needs_all_its_cells()
    {
        Assert.True(Ground.IsActorOnAliveTile(LargeOne));
        // Clouds over one of the totem's four cells are enough for the first answer to change,
        // while the land under it still counts as living.
        At(2, 2).SetCloudedSilent(true);
        Assert.False(Ground.IsActorOnAliveTile(LargeOne));
        Assert.True(Ground.IsLandAlive(LargeOne));

        List<Cell> cells = [new(0, 0), new(1, 0), new(0, 1), new(1, 1), new(5, 5)];
        // The cells that are used are taken out of the list. Only (5, 5) remains, which is too
        // little for a second totem.
        Assert.True(Ground.TryGetActorSpawnPos(Totem, cells, out var place));
        Assert.Equal(new Cell(0, 0), place);
        Assert.Equal([new Cell(5, 5)], cells);
        Assert.False(Ground.TryGetActorSpawnPos(Totem, cells, out _));

        // The block of 4 by 2 has room for exactly two totems side by side, and (9, 9) fits none.
        // Each find removes its cells, so the third totem fails, the plant takes the last cell,
        // and then even a plant finds nothing.
        HashSet<Cell> room = [new(9, 9), .. from x in Enumerable.Range(0, 4) from y in Enumerable.Range(0, 2) select new Cell(x, y)];
        Assert.True(GroundLayer.TryFindTilePosForActor(Totem, room, out var first) && GroundLayer.TryFindTilePosForActor(Totem, room, out var second) && first != second);
        Assert.False(GroundLayer.TryFindTilePosForActor(Totem, room, out _));
        Assert.True(GroundLayer.TryFindTilePosForActor(Plant_1, room, out var last) && last == new Cell(9, 9) && room.Count == 0);
        Assert.False(GroundLayer.TryFindTilePosForActor(Plant_1, room, out _));
    }

    [Fact]
    public void Searches_that_are_asked_many_times_a_second_leave_no_garbage()
    {
        // The first round isn't measured, as it may still compile methods and fill buffers that
        // are kept.
        Ask();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 20; i++) Ask();
        // Only this thread's memory is counted, so tests running beside this one don't disturb the
        // result.
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        // A local function that is called directly needs no delegate, so the measuring itself
        // leaves nothing behind.
        void Ask()
        {
            _ = Ground.GetNearestFreeAliveTile(new(2, 2));
            _ = Ground.HasFreeAliveTiles() && Ground.IsAllOpenTileIsHealed() && Ground.IsNoLockedTilesAmongOpen();
            _ = Ground.IsActorOnAliveTile(LargeOne) && Ground.IsLandAlive(LargeOne);
            _ = Ground.CellConverter.WorldToCell(new(100, 3, 0));
        }
    }
}
