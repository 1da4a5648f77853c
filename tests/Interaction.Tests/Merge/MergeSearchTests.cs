using static Qel.Vo.ActorStaticType;

namespace Interaction.Tests.Merge;

/// <summary>Which things belong to a merge.</summary>
public sealed class MergeSearchTests() : MergeTest(0, ".....", "..#o.", ".....")
{
    static SettingsModel Settings => PlayerProfile.Instance.SettingsModel;

    // The merge starts at the first cell.
    [Theory]
    [InlineData("three side by side, round a corner", 3, "00 01 11")]
    [InlineData("a corner only touches", 0, "00 11 20")]
    [InlineData("two are too few", 0, "00 01")]
    [InlineData("on dead and dry land too", 4, "11 21 31 30")]
    public void Equal_things_that_touch_merge(string why, int count, string cells)
    {
        foreach (var cell in cells.Split(' ')) Put(Plant_1, cell[0] - '0', cell[1] - '0');
        Put(Plant_2, 4, 2);
        Assert.True((Find(cells[0] - '0', cells[1] - '0')?.Resources.Count ?? 0) == count, why);
    }

    [Fact]
    public void What_is_taken_already_stays_out()
    {
        PutAll(Plant_1, (0, 0), (1, 0), (2, 0), (3, 0));
        var held = Ground.GetTileData(new(2, 0))!.Locker.AddLock(new TileGameplayLock());
        Assert.Null(Find(0, 0));
        held.TryRemoveLocker();
        Layer.GetStaticActorAt(new Cell(3, 0))!.SetDragged(true);
        Assert.Equal(3, Find(0, 0)!.Resources.Count);
        Ground.GetTileData(new(2, 0))!.SetCloudedSilent(true);
        Assert.Null(Find(0, 0));
    }

    [Fact]
    public void What_a_drop_has_just_made_needs_an_older_partner()
    {
        PutAll(Plant_1, (0, 0), (1, 0), (2, 0));
        foreach (var plant in Layer.StaticActors) plant.IsOnSpawnLock = true;
        Assert.Null(Find(0, 0));
        Put(Plant_1, 0, 1);
        Assert.Equal(4, Find(0, 0)!.Resources.Count);
    }

    [Fact]
    public void After_the_first_zones_the_player_can_ask_for_fives_and_for_overlaps()
    {
        PutAll(Plant_1, (0, 0), (1, 0), (2, 0), (4, 0), (4, 1));
        Settings.IsMergeStartingFrom5 = true;
        Assert.NotNull(Find(0, 0));
        PlayerProfile.Instance.CampModel.OpenedTileGroups.Add(3);
        Assert.Null(Find(0, 0));
        Settings.IsMergeStartingFrom5 = false;
        Settings.IsOverlapMerge = true;
        var held = Put(Plant_1, 0, 2);
        held.SetDragged(true);
        var merges = Scene.First<MergeController>()!;
        Assert.Empty(merges.TryMerge(held, new(0, 1)));
        Assert.Single(merges.TryMerge(held, new(0, 0)));
        Settings.IsOverlapMerge = false;
        Assert.Single(merges.TryMerge(held, new(0, 1)));
    }

    [Fact]
    public void A_merge_brings_the_land_under_it_to_life()
    {
        PutAll(Plant_1, (1, 1), (2, 1), (3, 1));
        List<string> heard = [];
        this.On<OnMergeDeadTile>(e => heard.Add($"dead {e.ID}"));
        this.On<OnMergeDryTile>(e => heard.Add($"dry {e.ID}"));
        Merge(1, 1);
        EventObserversDisposer.ClearEventObservers(this);
        Assert.Equal(["dead 4", "dry 4"], heard);
        Assert.True(Ground.IsAllOpenTileIsHealed());
        Assert.Equal(new Cell(1, 1), Layer.StaticActors.Single(actor => actor.StaticData!.ObjectType == Plant_2).TilePosition);
        Assert.Empty(Game.Errors);
    }
}
