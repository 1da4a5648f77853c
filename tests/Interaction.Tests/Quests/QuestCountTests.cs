using static Qel.Vo.ActorStaticType;
using static Qel.Vo.GlobalEnums.Conditions;

namespace Interaction.Tests.Quests;

/// <summary>Goals of every kind watch the same field while things happen there.</summary>
public sealed class QuestCountTests() : Merge.MergeTest(0, "......", "......", "#####o")
{
    const int PlantFamily = 1;

    static readonly (GlobalEnums.Conditions Kind, string Target)[] _kinds =
    [
        (get_object, "Plant_2"), (get_object_all, "Plant_2"), (heal, ""), (get_dynamic_object, "chicken1"), (get_dynamic_all, "chicken1"), (merge, "Plant_1"),
        (use, "Chest_wooden_1"), (activate, "Chest_wooden_1"), (score, ""), (merge_on_dry_tile, "Plant_1"), (merge_on_dead_tile, "Plant_1"), (tap_dynamic, "fly_fluff"),
        (spend_resources, "Coin"), (sell_actor, "Plant_1"), (sell_coins, "Plant_1"), (merge_5, "Plant_1"), (harvest, "Plant_2"), (complete_level, ""), (harvest_chain, "Plant_1"),
        (merge_chain, "Plant_1"), (germinate, "Plant_3"), (merge_any, "Plant_1"), (merge_any_5, "Plant_1"), (spend_bird_energy, "Plant_1"), (harvest_chain_any, "Plant_1"),
    ];

    static QuestBase Begin(GlobalEnums.Conditions kind, string target)
    {
        var quest = Scene.AllOpen[0].Container.Get<QuestsFactory>().CreateQuest(new() { ID = (int)kind + 1, cond = kind, condition_param = target, condition_value = PlantFamily, condition_count = 1000 });
        quest.MakeActive();
        return quest;
    }

    static string CountedDuring(Action deed)
    {
        List<QuestBase> quests = [.. _kinds.Select(kind => Begin(kind.Kind, kind.Target))];
        deed();
        foreach (var quest in quests) quest.Dispose();
        return string.Join(", ", quests.Where(quest => quest.CurProgress > 0).Select(quest => $"{quest.QuestConfig.cond} {quest.CurProgress}"));
    }

    [Fact]
    public void Each_kind_of_goal_counts_just_what_it_asks_for()
    {
        Purse[ResourceType.Coin] = 50;
        (string Deed, Action Do, string Counted)[] cases =
        [
            ("land is healed", () => FieldHost.Field.GroundLayer.GetTileAt<GroundTileObject>(new Cell(5, 0))!.Data!.HealAbsolute(), "heal 1"),
            ("merge three eggs", () => Merge(0, 1), "get_dynamic_object 1, get_dynamic_all 1, merge_any 1"),
            ("merge five eggs", () => Merge(0, 1), "get_dynamic_object 2, get_dynamic_all 2, merge_any 1, merge_any_5 1"),
            ("merge three", () => Merge(0, 1), "get_object 1, get_object_all 1, merge 1, merge_chain 1, merge_any 1"),
            ("merge five", () => Merge(0, 1), "get_object 2, get_object_all 2, merge 1, merge_5 1, merge_chain 2, merge_any 2, merge_any_5 1"),
            ("another thing appears", () => Put(Stone_1, 5, 1), ""),
            ("a chicken comes", () => Layer.SpawnNewDynamicActor(ActorDynamicType.chicken1, new(0, 2, 0), false, false), "get_dynamic_object 1, get_dynamic_all 1"),
            ("a chest is opened", OpenChest, "use 1, activate 1"),
            ("coins go", () => Purse.SubtractResource(ResourceType.Coin, 7), "spend_resources 7"),
            ("coins come", () => Purse.AddResource(new(ResourceType.Coin, 7)), ""),
            ("crystals go", () => Purse.SubtractResource(ResourceType.Crystal, 1), ""),
            ("a bird works", () => ((AnimalItemData)ActorDataCreator.GenerateItemData(ActorDynamicType.chicken1)).TrySubtractEnergy(1), "spend_bird_energy 1"),
            ("a bird has pecked", () => new Qel.Events.HarvestEvent(Any(Plant_2), Qel.Events.HarvestEvent.HarvestState.Completed).Invoke(), "harvest 1, harvest_chain 1, harvest_chain_any 1"),
            ("a bird has pecked a stone", () => new Qel.Events.HarvestEvent(Any(Stone_1), Qel.Events.HarvestEvent.HarvestState.Completed).Invoke(), "harvest_chain_any 1"),
            ("a bird begins", () => new Qel.Events.HarvestEvent(Any(Plant_2), Qel.Events.HarvestEvent.HarvestState.Started).Invoke(), ""),
            ("a sprout is sold", () => new OnActorSold(Any(Plant_1), 3).Invoke(), "sell_actor 1, sell_coins 3"),
            ("a plant grows up", () => new ActorGerminateEvent(Plant_3).Invoke(), "germinate 1"),
            ("fluff is tapped", () => new OnTapDynamic(Layer.SpawnNewDynamicActor(ActorDynamicType.fly_fluff, new(0, 2, 0), false, false)!).Invoke(), "tap_dynamic 1"),
            ("a sprout on dry land is merged", () => new OnMergeDryTile((int)Plant_1).Invoke(), "merge_on_dry_tile 1"),
            ("a sprout on dead land is merged", () => new OnMergeDeadTile((int)Plant_1).Invoke(), "merge_on_dead_tile 1"),
            ("a place is filled", FillPlace, ""),
        ];
        var counted = new List<string>();
        foreach (var (deed, act, _) in cases)
        {
            foreach (var type in new[] { Plant_1, Plant_2, Stone_1 }) Any(type);
            if (deed.StartsWith("merge ", StringComparison.Ordinal))
            {
                Layer.Clear();
                PutAll(deed.EndsWith("eggs", StringComparison.Ordinal) ? chicken_egg1 : Plant_1, [.. new[] { (0, 1), (1, 1), (2, 1), (3, 1), (4, 1) }.Take(deed.Contains("five") ? 5 : 3)]);
            }
            counted.Add($"{deed}: {CountedDuring(act)}");
        }
        Assert.Equal(cases.Select(@case => $"{@case.Deed}: {@case.Counted}"), counted);
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void A_quest_asks_for_more_when_the_player_already_has_some()
    {
        var quest = Begin(get_object, "Plant_2");
        var atFirst = quest.GetQuestDescription("");
        Put(Plant_2, 1, 1);
        Assert.Equal(atFirst, quest.GetQuestDescription(""));
        quest.Dispose();
        Assert.NotEqual(atFirst, Begin(get_object, "Plant_2").GetQuestDescription(""));
    }

    [Fact]
    public void Goals_that_no_table_asks_for_count_too()
    {
        Purse[ResourceType.Coin] = 50;
        var make = Scene.AllOpen[0].Container;
        QuestBase[] quests = [make.New<QuestCollectWater>(), make.New<QuestSellAnyActor>(), make.New<QuestGainCoins>()];
        foreach (var quest in quests)
        {
            quest.Configurate(new() { condition_count = 1000 });
            quest.MakeActive();
        }
        new HealStartedEvent(5).Invoke();
        new OnActorSold(Any(Plant_1), 3).Invoke();
        new OnActorSold(Any(Stone_1), 1).Invoke();
        Purse.AddResource(new(ResourceType.Coin, 7));
        Purse.AddResource(new(ResourceType.Crystal, 7));
        Assert.Equal([5, 2, 1], quests.Select(quest => quest.CurProgress));
    }

    void OpenChest()
    {
        ((OnTapChest)Put(Chest_wooden_1, 5, 2).OnTapActions[0]).OpenChest();
        Game.Run(2);
    }

    static ActorStatic Any(ActorStaticType type) => Layer.StaticActors.FirstOrDefault(actor => actor.StaticData!.ObjectType == type) ?? Put(type, (int)type % 6, 2);

    static void FillPlace()
    {
        Ground.IsConfigurated = false;
        Put(Plant_2, 0, 2);
        Ground.IsConfigurated = true;
    }
}
