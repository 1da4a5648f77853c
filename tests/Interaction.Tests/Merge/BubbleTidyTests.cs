using static Qel.Vo.ActorStaticType;

namespace Interaction.Tests.Merge;

/// <summary>Bubbles are put in order before a map is shown.</summary>
public sealed class BubbleTidyTests
{
    readonly MapData _map = new() { StaticObjects = [], DynamicObjects = [] };

    [Fact]
    public void Bubbles_of_a_kind_become_one_and_empty_ones_go()
    {
        Config.Tests.Tables.FillAll(Path.Combine(AppContext.BaseDirectory, "content", "Configs"));
        Add(chicken_egg1);
        var mixed = Add(chicken_egg1, Plant_1);
        Add();
        Add(chicken_egg1, chicken_egg1);
        var purse = Add();
        purse.AddToSpawn(new StaticExtraResourceItemData(default) { Count = 5 });
        var (fetched, poured) = (Add(water_1), Add(water_1));
        poured.UseSpawnListOnTap = true;
        var last = Add(chicken_egg1);
        var gift = (BigBubbleItemData)ActorDataCreator.GenerateDynamicItemData(ActorDynamicType.Big_bubble, default);
        gift.AddToSpawn(chicken_egg1);
        _map.DynamicObjects.Add(gift);
        DynamicBubbleMergeController.MergeDuplicates(_map);
        Assert.Equal([mixed, purse, fetched, poured, last, gift], _map.DynamicObjects.Cast<DynamicBubbleItemData>());
        Assert.Equal((4, 2, 1), (last.Actors.Count, mixed.Actors.Count, gift.Actors.Count));
    }

    DynamicBubbleItemData Add(params Enum[] items)
    {
        var bubble = LayersUtility.CreateBubbleData(default);
        bubble.AddToSpawn(items);
        _map.DynamicObjects.Add(bubble);
        return bubble;
    }
}
