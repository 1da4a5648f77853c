/*
 * Checks what surrounds the land: border pieces, the scenery in the sea and the animals that
 * answer a touch. Most tests open a small map with Open, which returns once the ground is
 * configured, then look up pieces in the scene by type and world position. Maps are drawn as text
 * with the last string as row 0, and a space leaves a cell without a tile. A cell (x, y) lies at
 * ((x - y) * 1.25, (x + y) * .78125), from which the positions in the tests follow.
 */
using Gallery;

namespace Field.Tests.Borders;

public sealed class BorderTests
{
    [Fact]
    public void A_lonely_tile_has_a_ring_of_eight_that_knows_its_place()
    {
        using var host = Open(Land.Map(1, 0, 0, default, "."), Biome.Autumn);
        var ring = Scene.All<BorderFlatTile>();
        Assert.Equal(8, ring.Count);
        // This is the cell (-1, -1): X is 0 and Y is -2 * .78125 = -1.5625. The drawing depends on
        // the biome and on the side of the land where the piece lies.
        var below = ring.Single(piece => piece.Object.WorldPosition == new Vector3(0, -1.5625f, 0));
        Assert.Equal(Art.shore.In("autumn").In(".d4{display:inline}"), below._renderers[0].Sprite);
        Assert.Empty(host.Errors);
    }

    [Fact]
    public void A_gap_in_the_middle_is_water_on_all_sides_and_closes_with_new_land()
    {
        var map = Land.Map(1, 0, 0, default, "...", ". .", "...");
        using var host = Open(map, Biome.Summer);
        var land = Scene.First<Land>()!;
        // The ring round a block of 3 by 3 has 25 - 9 = 16 pieces, and the gap adds one.
        Assert.Equal(17, Scene.All<BorderFlatTile>().Count);
        var tile = new TileData(GlobalEnums.TileType.alive, default, default, new(1, 1));
        // The tile has to be in the map and in the layer before the borders are generated again.
        // The piece in the gap must then be gone, leaving the 16 outside.
        map.Tiles.Add(tile);
        land.GroundLayer.AddObjectTile(tile);
        land.GroundLayer.GenerateBorders();
        host.Run();
        Assert.Equal(16, Scene.All<BorderFlatTile>().Count);
    }

    [Fact]
    public void In_the_camp_only_land_at_the_water_shows_its_edge_and_healing_changes_it()
    {
        var map = Land.Map(0, 0, 0, GlobalEnums.TileSubType.CampGrass, "...", "...", ".o.");
        using var host = Open(map, Biome.Camp);
        // Eight of the nine tiles touch the water. The middle one has land on all sides and gets
        // no edge.
        Assert.Equal(8, Scene.All<BorderIsometricTile>().Count);
        // The locked tile is the cell (1, 0), so its edge lies at (1.25, .78125). It is fetched
        // before the healing, to show afterwards that the old piece was replaced and not
        // repainted.
        var dry = EdgeAt(1.25f, .78125f);
        map.Tiles.Single(tile => tile.TileType == GlobalEnums.TileType.locked).HealAbsolute();
        host.Run();
        Assert.False(dry.IsAlive());
        Assert.DoesNotContain("--gb", EdgeAt(1.25f, .78125f)._renderer.Sprite.Palette ?? "");
        Assert.Equal(-50, EdgeAt(1.25f, .78125f)._renderer.Order);

        static BorderIsometricTile EdgeAt(float x, float y) => Scene.All<BorderIsometricTile>().Single(piece => piece.Object.WorldPosition == new Vector3(x, y, 0));
    }

    [Theory]
    [InlineData(GlobalEnums.TileType.locked, GlobalEnums.TileSubType.Default, GlobalEnums.TileBorderType.Default, 100)]
    [InlineData(GlobalEnums.TileType.alive, GlobalEnums.TileSubType.CampGrass, GlobalEnums.TileBorderType.Type02, 122)]
    [InlineData(GlobalEnums.TileType.death, GlobalEnums.TileSubType.AtlantisBig, GlobalEnums.TileBorderType.Default, 270)]
    [InlineData(GlobalEnums.TileType.Unknown, GlobalEnums.TileSubType.AtlantisBig, GlobalEnums.TileBorderType.Default, -1)]
    public void Each_kind_of_border_has_a_code(GlobalEnums.TileType type, GlobalEnums.TileSubType subType, GlobalEnums.TileBorderType border, int code) =>
        Assert.Equal(code, GlobalEnums.GetBorderCode(type, subType, border));

    [Fact]
    public void Scenery_stands_in_the_sea_away_from_what_is_taken()
    {
        var map = Land.Map(0, 0, 0, GlobalEnums.TileSubType.CampGrass, [.. Enumerable.Repeat("..........", 10)]);
        var taken = new Cell(5, -3);
        var scenery = Scenery.Around(map, cell => cell.X == -2, taken);
        // The second argument bars cells, here the whole column -2. The taken cell keeps a square
        // of 7 by 7 free around it: X from 2 to 8 and Y from -6 to 0.
        Assert.InRange(scenery.Count, 5, 40);
        Assert.DoesNotContain(scenery, piece => map.Tiles.Exists(tile => tile.position == piece.position));
        Assert.DoesNotContain(scenery, piece => piece.position.X == -2);
        Assert.DoesNotContain(scenery, piece => Math.Abs(piece.position.X - taken.X) <= 3 && Math.Abs(piece.position.Y - taken.Y) <= 3);
    }

    [Fact]
    public void Scenery_stands_in_its_row_and_on_its_layers_place()
    {
        using var host = Open(Land.Map(0, 0, 0, GlobalEnums.TileSubType.CampGrass, "."), Biome.Camp);
        var config = new TileLevelConfig { TileOrder = 3, Offset = new(0, .5f, 0) };
        var place = new SceneObject();
        // The place has to hang in an open scene for the host's frames to reach what is generated
        // in it.
        Scene.AllOpen[0].Root.Add(place);
        Scene.First<DecorationController>()!.GenerateDecoration(new(GlobalEnums.TileType.alive, Scenery.Rocks, default, new(2, 4)), place, config).Forget();
        // An invisible tile must give no decoration, which is why Assert.Single below finds just
        // the first rocks.
        Scene.First<DecorationController>()!.GenerateDecoration(new(GlobalEnums.TileType.invisible, Scenery.Rocks, default, new(3, 4)), place, config).Forget();
        host.Run();
        var rocks = Assert.Single(place.All<DecorationTileObject>())._renderer;
        Assert.Equal((Art.shore_rocks, -37), (rocks.Sprite, rocks.Order));
        // The cell (2, 4) gives X = -2 * 1.25 and Y = 6 * .78125, and the layer's offset of .5 is
        // added on top.
        Assert.Equal(new Vector3(-2.5f, 6 * .78125f + .5f, 0), rocks.Object.WorldPosition);
        Assert.Empty(host.Errors);
    }

    [Fact]
    public void A_whale_comes_up_when_the_place_can_be_played_and_dives_when_it_is_touched()
    {
        using var host = Open(Land.Map(0, 0, 0, GlobalEnums.TileSubType.CampGrass, "."), Biome.Camp);
        var place = new SceneObject();
        Scene.AllOpen[0].Root.Add(place, new Camera());
        Scene.First<DecorationController>()!.GenerateDecoration(new(GlobalEnums.TileType.alive, Scenery.Whale, default, new(2, 1)), place, new()).Forget();
        host.Run(.1f);
        var whale = place.FindBelow<Puppet>()!;
        // The whale is loaded but stays hidden until the level says that it can be played.
        Assert.False(whale.Enabled);

        new LevelBecamePlayableEvent(true).Invoke();
        // Two seconds leave time to come up and settle into idle. After the tap it must be hidden
        // again within one second.
        host.Run(2);
        Assert.Equal("idle", whale.Playing());
        host.Tap(whale);
        host.Run(1);
        Assert.False(whale.Enabled);
        Assert.Empty(host.Errors);
    }

    [Fact]
    public void The_frog_in_the_reeds_hops_when_it_is_touched_and_dives_the_third_time()
    {
        using var host = Open(Land.Map(0, 0, 0, GlobalEnums.TileSubType.CampGrass, "."), Biome.Camp);
        var place = new SceneObject();
        Scene.AllOpen[0].Root.Add(place, new Camera());
        Scene.First<DecorationController>()!.GenerateDecoration(new(GlobalEnums.TileType.alive, Scenery.Reeds, default, new(2, 1)), place, new()).Forget();
        host.Run(.1f);
        var reeds = place.FindBelow<Puppet>()!;
        // The taps are counted: two hops, then a dive. Each round begins in idle, so a hop has to
        // be over within the 1.1 seconds that a round runs; the dive gets three seconds more.
        foreach (var clip in new[] { "hop", "hop", "dive" })
        {
            Assert.Equal("idle", reeds.Playing());
            host.Tap(reeds.Object.Get<Collider>());
            host.Run(.1f);
            Assert.Equal(clip, reeds.Playing());
            host.Run(1);
        }
        host.Run(3);
        Assert.Equal("idle", reeds.Playing());
        Assert.Empty(host.Errors);
    }

    /// <summary>
    /// The land is made outside the host's function so that its ground can be waited for. The
    /// caller has to dispose the host.
    /// </summary>
    static HeadlessHost Open(MapData map, Biome biome)
    {
        var land = new Land(map, biome);
        var host = new HeadlessHost(() => land);
        host.WaitFor(() => land.GroundLayer.IsConfigurated);
        return host;
    }
}
