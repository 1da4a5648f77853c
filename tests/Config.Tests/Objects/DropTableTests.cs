using static Qel.Vo.ActorStaticType;
using static Qel.Vo.GlobalEnums.EventType;

namespace Config.Tests;

public sealed class DropTableTests
{
    static readonly DropConfigStorage _drops = DropConfigStorage.Instance;

    static DropConfig Drop(int id, ActorStaticType gives, int value = 1, int percents = 0) =>
        new() { Event_type = undefined, Drop_ID = id, StaticDrop = gives, Value = value, Percents = percents };

    static DropConfig Picks(int id, int from, int value = 1, int percents = 0) =>
        new() { Event_type = undefined, Drop_ID = id, StaticDrop = Random_Drop, Value = value, Percents = percents, ExtendedDropId = from };

    // How often each outcome comes in 10,100 rolls: one in 101 is 100 times.
    static Dictionary<string, int> Outcomes(Func<IEnumerable<ActorStaticType>> roll)
    {
        Chance.Seed(7);
        return Enumerable.Range(0, 10_100).Select(_ => string.Join(" ", roll())).CountBy(outcome => outcome).ToDictionary();
    }

    static void AssertShare(int of101, string outcome, Dictionary<string, int> outcomes)
    {
        var expected = 100 * of101;
        Assert.InRange(outcomes.GetValueOrDefault(outcome), expected * 0.8 - 20, expected * 1.2 + 20);
    }

    [Fact]
    public void Each_row_rolls_for_itself()
    {
        Tables.Fill(_drops, Drop(1, Plant_1, value: 2), Drop(1, water_1, percents: 10));
        var outcomes = Outcomes(() => _drops.GetAllDropWithEachChance(1));
        AssertShare(11, "Plant_1 Plant_1 water_1", outcomes);
        AssertShare(90, "Plant_1 Plant_1", outcomes);
        Assert.Equal(2, outcomes.Count);
        Assert.Equal(Plant_1, _drops.GetDropByChance(1));
    }

    [Fact]
    public void When_all_rolls_fail_the_first_of_the_likeliest_rows_is_given()
    {
        Tables.Fill(_drops, Drop(1, Plant_1, percents: 4), Drop(1, water_1, percents: 9), Drop(1, Plant_2, percents: 9));
        Assert.DoesNotContain("", Outcomes(() => _drops.GetAllDropWithEachChance(1)).Keys);
        // 0.95 x 0.9 x 0.9 of all rolls fail, and one in ten hits water anyway.
        AssertShare(86, "water_1", Outcomes(() => _drops.GetDropsWithEachChance(1).Select(drop => drop.StaticDrop)));
    }

    [Fact]
    public void A_drop_without_rows_says_so()
    {
        Tables.Fill(_drops, Drop(1, Plant_1));
        Assert.Equal(["Not found drop for id 2"], Tables.LogOf(() => Assert.Empty(_drops.GetDropsById(2))));
        Assert.Equal("Drop with id 2 not found", Assert.Throws<KeyNotFoundException>(() => _drops.GetDrop(2)).Message);
        Tables.LogOf(() => Assert.Throws<ArgumentOutOfRangeException>(() => _drops.GetDropsWithEachChance(2)));
    }

    [Fact]
    public void Random_drops_become_single_picks_behind_the_others()
    {
        Tables.Fill(_drops, Picks(1, from: 2, value: 2), Drop(1, water_1), Drop(2, Plant_1, value: 5, percents: 99), Drop(2, Plant_2, percents: 1));
        var outcomes = Outcomes(() => _drops.GetDropsById(1).SelectMany(drop => drop.GetStaticsDropCount()));

        // Ignores the weights of the other list: its rows are equally likely.
        Assert.Equal(4, outcomes.Count);
        foreach (var outcome in outcomes.Keys) AssertShare(25, outcome, outcomes);
        Assert.StartsWith("water_1 Plant_", outcomes.Keys.First());
        Assert.Equal(2, _drops.GetDropsByIdRaw(1).Count);
    }

    [Fact]
    public void A_random_drop_rolls_for_each_of_its_picks()
    {
        Tables.Fill(_drops, Picks(1, from: 2, value: 2, percents: 50), Drop(2, Plant_1));
        var outcomes = Outcomes(() => _drops.GetDropsById(1).Select(drop => drop.StaticDrop));
        AssertShare(25, "", outcomes);
        AssertShare(50, "Plant_1", outcomes);
        AssertShare(26, "Plant_1 Plant_1", outcomes);
    }

    [Fact]
    public void A_random_drop_that_is_looked_up_gives_the_rows_it_stands_for_by_weight()
    {
        var opening = Picks(1, from: 2, value: 3);
        (opening.Event_type, opening.Object_id) = (tap, 35);
        Tables.Fill(_drops, opening, Drop(2, Plant_1, value: 5, percents: 90), Drop(2, Plant_2, percents: 10));

        Assert.Equal(3, _drops.GetDropsByObjId(tap, 35).Count);
        var outcomes = Outcomes(() => [_drops.GetDrop(1).StaticDrop]);
        AssertShare(91, "Plant_1", outcomes);
        AssertShare(10, "Plant_2", outcomes);
        Assert.Contains(_drops.GetDrop(tap, 35)!.Value, new[] { 1, 5 });
    }

    [Fact]
    public void A_random_drop_out_of_a_random_drop_ends()
    {
        Tables.Fill(_drops, Picks(1, from: 2), Picks(2, from: 3), Drop(3, Plant_1));
        Assert.Equal(["Not found drop for id 0"], Tables.LogOf(() => Assert.Empty(_drops.GetDropsById(1))));
    }

    [Fact]
    public void Rows_are_found_by_what_they_are_for_in_the_order_of_the_files()
    {
        DropConfig For(GlobalEnums.EventType what, int id, int target, ActorStaticType gives) =>
            new() { Event_type = what, Drop_ID = id, Object_id = target, StaticDrop = gives, Value = 1 };
        Tables.Fill(_drops,
            ("drop_atl", [For(harvest, 3, 5, water_3)]),
            ("drop", [For(harvest, 1, 5, water_1), For(user_bonus, 1, 9001, Plant_1), For(tap, 2, 5, Plant_2)]),
            ("drop_mad", [For(harvest, 2, 5, water_2), For(harvest, 2, 6, water_4)]));

        Assert.Equal([water_1, water_2, water_3], _drops.GetDropsByObjId(harvest, 5).Select(drop => drop.StaticDrop));
        Assert.Equal([water_1, water_2, water_4, water_3], _drops.GetDropsByType(harvest).Select(drop => drop.StaticDrop));
        Assert.Equal(Plant_2, _drops.GetDrop(tap, 5)!.StaticDrop);
        Assert.Equal(9001, _drops.GetDropByType(1, user_bonus)!.Object_id);
        Assert.Equal(6, _drops.GetDropByType(water_4, harvest)!.Object_id);
        Assert.Null(_drops.GetDrop(tap, 6));
        Assert.Empty(_drops.GetDropsByObjId(tap, 6));
    }

    [Fact]
    public void A_group_sees_its_own_rows_in_the_place_of_the_common_ones()
    {
        Tables.Fill(_drops, Drop(1, Plant_1), Drop(1, Plant_2), Drop(2, Plant_1), new DropConfig { user_group = 2, Drop_ID = 1, StaticDrop = water_1 });
        Assert.Equal(2, _drops.GetDropsById(1).Count);
        ConfigGroupStorageWrapper.CheatGroup = 2;
        try
        {
            Assert.Equal([water_1], _drops.GetDropsById(1).Select(drop => drop.StaticDrop));
            Assert.Equal(Plant_1, _drops.GetDrop(2).StaticDrop);
        }
        finally { ConfigGroupStorageWrapper.CheatGroup = -1; }
        Assert.Equal(Plant_1, _drops.GetDrop(1).StaticDrop);
    }

    [Fact]
    public void What_a_row_gives()
    {
        Assert.Equal([water_1, water_1, water_1], Drop(1, water_1, value: 3).GetStaticsDropCount());
        Assert.Empty(Drop(1, water_1, value: -1).GetStaticsDropCount());
        Assert.Equal(water_1, new DropConfig { StaticDrop = water_1, ResourceDrop = ResourceType.Coin }.DropObject);
        Assert.Equal(ResourceType.Coin, new DropConfig { ResourceDrop = ResourceType.Coin }.DropObject);
        Assert.Equal(["", LocalizationManager.Instance.Translate("[resources_name_id_1]"), LocalizationManager.Instance.Translate("[object_name_id_24]")],
            new[] { null, new DropConfig { ResourceDrop = ResourceType.Coin }, Drop(1, water_1) }.Select(drop => drop.GetLocalizedDropName()));
        Assert.Equal("Trying to return drop id 8 without any drop", Assert.Throws<InvalidOperationException>(() => new DropConfig { Drop_ID = 8 }.DropObject).Message);
    }

    [Theory]
    [InlineData(5, 10, DropApConfig.SourceType.ATWave, 100)]
    [InlineData(5, 60, DropApConfig.SourceType.ATWave, 100)]
    [InlineData(5, 61, DropApConfig.SourceType.ATWave, 101)]
    [InlineData(5, 61, DropApConfig.SourceType.DailyTrade, 0)]
    [InlineData(5, 9, DropApConfig.SourceType.ATWave, 0)]
    [InlineData(6, 10, DropApConfig.SourceType.ATWave, 0)]
    public void Bird_points_choose_a_drop(int id, int birdPoints, DropApConfig.SourceType source, int drop)
    {
        Tables.Fill(DropAPStorage.Instance,
            new DropApConfig { drop_ap_id = 5, ap_min = 10, ap_max = 60, drop_id = 100 },
            new DropApConfig { drop_ap_id = 5, ap_min = 60, ap_max = 99, drop_id = 101 });
        Assert.Equal(drop, DropAPStorage.Instance.GetDropID(id, birdPoints, source));
    }
}
