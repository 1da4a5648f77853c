using System.Diagnostics;

namespace Config.Tests;

/// <summary>The tables of the game itself against the list of all objects that its designers keep.</summary>
public sealed class WorldTests
{
    static readonly string _content = Path.Combine(AppContext.BaseDirectory, "content");

    static readonly Lazy<List<Dictionary<string, string>>> _objects = new(Objects);

    public WorldTests() => Tables.FillAll(Path.Combine(_content, "Configs"));

    [Fact]
    public void Every_object_is_what_the_list_says()
    {
        var faults = new List<string>();
        foreach (var line in _objects.Value)
        {
            var type = TypeOf(line["kind"] + line["id"]);
            if (ActorConfigStorage.Instance.GetActorConfig(type) is not { } row)
            {
                faults.Add($"{line["name"]} has no row");
                continue;
            }
            Expect("name", type);
            Expect("chain", row.Merge_chain_id);
            Expect("level", row.Level);
            Expect("merge", row.Merge);
            Expect("tab", (int)row.Discovery_tab);
            Expect("sell", row.Sell_price);
            Expect("exp", row.experience_library);
            Expect("points", row is DynamicActorConfig { Animal_points: > 0 } bird ? bird.Animal_points : "");
            Expect("cat", (int)row.Params.GetParam("discovery_category"));
            Expect("next", row.IsHaveEvolve ? $"{(row.Evolve is ActorStaticType ? 'S' : 'D')}{row.Evolve:D}" : "-");

            void Expect(string column, object found)
            {
                if ($"{found}" != line[column]) faults.Add($"{line["name"]}: {column} is {found}, not {line[column]}");
            }
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
        Assert.Equal(_objects.Value.Count, ActorConfigStorage.Instance.AllActorsConfigs.Count());
    }

    [Fact]
    public void The_designers_own_check_finds_nothing()
    {
        using var check = Process.Start(new ProcessStartInfo("dotnet", ["run", "--file", Path.Combine(Repository.Folder, "content", "tables", "check.cs"), "--", Path.Combine(_content, "Configs")])
        {
            RedirectStandardOutput = true,
        })!;
        var said = check.StandardOutput.ReadToEnd();
        check.WaitForExit();
        Assert.True(check.ExitCode == 0, said);
    }

    /// <summary>Texts whose keys are put together from the rows of tables.</summary>
    [Fact]
    public void Whatever_has_a_row_can_be_spoken_of()
    {
        var (actors, texts) = (ActorConfigStorage.Instance, LocalizationManager.Instance);
        var keys = actors.GetStaticObjects().SelectMany(row => new[] { row.Type.GetObjectName(), row.Type.GetObjectDescription() })
            .Concat(actors.GetDynamicObjects().SelectMany(row => new[] { row.Type.GetObjectName(), row.Type.GetObjectDescription() }))
            .Concat(actors.AllActorsConfigs.Where(row => row.Merge_chain_id != 0).Select(row => ActorsHelpers.GetChainTranslateKey(row.Merge_chain_id)))
            .Concat(actors.AllActorsConfigs.Select(row => (int)row.Params.GetParam("discovery_category")).Where(category => category != 0).Select(category => $"[discovery_category_{category}]"))
            .Concat(Enum.GetValues<IconUIType>().Select(type => type.GetIconUIName()))
            .Concat(new[] { IngameActivityType.Madagascar, IngameActivityType.Atlantis }.SelectMany(type => new[]
            {
                type.GetEventName(), type.GetEventDescription(), type.GetEventStateLockMessage(), type.GetIngameAcitvityEndCompleteText(), type.GetIngameAcitvityEndNotCompleteText(),
            }));
        Assert.Equal("", string.Join(' ', keys.Where(key => key != "" && !texts.HaveKey(key)).Distinct()));
    }

    [Fact]
    public void Merging_walks_up_the_chain()
    {
        foreach (var row in ActorConfigStorage.Instance.AllActorsConfigs.Where(row => row.CanBeMerged && row.Merge_chain_id != 0))
        {
            if (ActorConfigStorage.Instance.GetActorConfig(row.Evolve) is not { } next || next.Merge_chain_id != row.Merge_chain_id) continue;
            var chain = ActorConfigStorage.Instance.GetItemsChain(row.Merge_chain_id)!;
            Assert.Same(next, chain[chain.IndexOf(row) + 1]);
        }
    }

    [Fact]
    public void Whatever_drops_is_in_the_content()
    {
        var faults = Tables.LogOf(() =>
        {
            foreach (var drop in DropConfigStorage.Instance.Data)
            {
                if (drop.DropObject is ResourceType || drop.StaticDrop == ActorStaticType.Random_Drop) continue;
                if (ActorConfigStorage.Instance.GetActorConfig(drop.DropObject) == null) Log.Error($"Drop {drop.Drop_ID} gives {drop.DropObject}, which has no row");
            }
            foreach (var id in DropIds()) DropConfigStorage.Instance.GetDropsWithEachChance(id);
        });
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void Each_egg_shows_the_nest_that_holds_it()
    {
        var nests = ActorConfigStorage.Instance.GetStaticObjects().Where(row => row.Params.HaveParam("egg_type"))
            .ToLookup(row => row.Params.GetParam("egg_type")!.GetEnumValue<ActorStaticType>().GetNestType(), row => row.Type);
        Assert.Equal([ActorStaticType.Eagle_nest, ActorStaticType.Toucan_nest, ActorStaticType.Woodpecker_nest], nests[ActorStaticType.Random_nest].Order());
        Assert.All(nests.Where(nest => nest.Key != ActorStaticType.Random_nest), nest => Assert.Equal([nest.Key], nest));
        Assert.Equal(30, nests.Count);
    }

    [Fact]
    public void Birds_of_the_camp_and_of_the_trips()
    {
        var actors = ActorConfigStorage.Instance;
        var camp = actors.GetIngameActivityBirdchains(IngameActivityType.None);
        Assert.Contains(11, camp);
        Assert.Equal([80, 81, 82, 83], actors.GetIngameActivityBirdchains(IngameActivityType.Madagascar));
        Assert.Equal(5, actors.GetIngameActivityBirdchains(IngameActivityType.Atlantis).Count);
        Assert.Equal(actors.GetBirdChains().Count, camp.Count + 4 + 5);
    }

    // Values of the player's first hour, one lookup in each table.
    [Fact]
    public void The_first_hour()
    {
        Assert.Equal(20, GeneralConfigStorage.Instance.GetGeneralParam("start_gold"));
        Assert.Equal([1, 2, 5], new[] { 1, 2, 3 }.Select(zone => ZonesConfigStorage.Instance.GetZone(zone)!.Animal_points));
        Assert.Equal(3, DropConfigStorage.Instance.GetDropsById(ActorConfigStorage.Instance.GetStaticObject(ActorStaticType.Chest_silver_2)!.Drop_ID).Count);
        var clover = DropConfigStorage.Instance.GetDropsByObjId(GlobalEnums.EventType.harvest, (int)ActorStaticType.Plant_2);
        Assert.Equal(ActorStaticType.water_1, DropConfigStorage.Instance.RandomDrop(clover)!.StaticDrop);

        var goal = QuestConfigsStorage.Instance.GetLevelMainQuest(1)!;
        Assert.Equal((GlobalEnums.Conditions.get_object, ActorStaticType.Plant_3, 1), (goal.cond, goal.QuestItem, goal.condition_count));
        Assert.Equal((5, DrawnPlaces.Levels().Count), (LevelSettingsStorage.Instance.GetEnergyCost(1), LevelSettingsStorage.Instance.GetLevels().Count(level => level.Level_ID is > 0 and < 10000)));
        Assert.Equal(5, RewardPoolStorage.Instance.GetLevelRewards(1).Count);
        Assert.Equal(30, ProfileLevelConfigStorage.Instance.MaxLevel);
        Assert.Single(ProfileLevelConfigStorage.Instance.GetLevelUpDrop(2)!);

        var egg = ShopConfigsStorage.Instance.GetItemsByType(ShopItemConfig.ItemType.eggs)!.First(item => item.Price == 14);
        Assert.Equal(ActorStaticType.goose_egg1, DropConfigStorage.Instance.GetDrop(egg.DropId).StaticDrop);
        Assert.Equal(ActorStaticType.Plant_2, DailyTradeTaskPoolConfigStorage.Instance.GetTaskById(TradeQuest.OnboardingTaskID).TaskTarget);
        Assert.Equal(ActorStaticType.Duck_nest, DailyTradeTaskPoolConfigStorage.Instance.GetRewardById(TradeQuest.OnboardingRewardID, DropApConfig.SourceType.DailyTrade).StaticDrop);
        Assert.InRange(AnimalBehaviourStorage.Instance.GetParam(1, GlobalEnums.BehaviourSequence.AutoCollecting, GlobalEnums.BehaviourType.CollectingMove, GlobalEnums.BehaviourParam.Speed), 0.1f, 10);
    }

    static IEnumerable<int> DropIds()
    {
        var actors = ActorConfigStorage.Instance;
        return new[]
        {
            actors.AllActorsConfigs.Select(row => row.Discovery_drop), actors.GetStaticObjects().Select(row => row.Drop_ID),
            QuestConfigsStorage.Instance.Data.Select(row => row.Drop_ID), ShopConfigsStorage.Instance.Data.Select(row => row.drop_id),
            LevelSettingsStorage.Instance.Data.Select(row => row.Chest_drop), ProfileLevelConfigStorage.Instance.Data.Select(row => row.drop_id),
            DropAPStorage.Instance.Data.Select(row => row.drop_id), DropConfigStorage.Instance.Data.Select(row => row.ExtendedDropId),
        }.SelectMany(ids => ids).Where(id => id != 0).Distinct();
    }

    static Enum TypeOf(string thing) => thing[0] == 'S' ? (ActorStaticType)int.Parse(thing[1..]) : (ActorDynamicType)int.Parse(thing[1..]);

    static List<Dictionary<string, string>> Objects()
    {
        var lines = File.ReadLines(Path.Combine(_content, "objects.tsv")).Select(line => line.Split('\t')).ToList();
        return [.. lines.Skip(1).Select(cells => lines[0].Zip(cells).ToDictionary(pair => pair.First, pair => pair.Second))];
    }
}
