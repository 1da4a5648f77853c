using Engine;
using Qel.Utils;
using Qel.Vo;
using Qel.Vo.Data;
using static Qel.Vo.ActorStaticType;

namespace Gallery.Pages;

/// <summary>Everything that reacts to a tap. Things are tapped in turn until somebody plays. --taps is the number of seconds before that.</summary>
sealed class Taps : PlacePage
{
    static readonly ActorStaticType[] _things =
    [
        chicken_egg1, Bricks_3, Crystals_3, Coin_storage_1, Fruit_tree_1, Fruit_tree_5, BBQ_grill_2, Flower_bushes_1, Weather_hill,
        Chest_wooden_1, Chest_gold_3, Chest_7, level_reward_chest_gold_2, Chicken_nest, Random_nest, Nest_vault_1, Star_2, purple_star_1,
        Bones_pile, Totem, Small_totem_bear, Greenhouse, Toombstone_2, Large_skull, Incubator, Trade_quest_bag,
    ];

    protected override MapData Map => Meadow();

    protected override async Task Play(SceneObject guide)
    {
        await Wait.Until(IsPlayed, Number("WRENFIELD_TAPS", 4));
        for (var i = 0; !IsPlayed(); i++)
        {
            var all = FieldHost.Field.ActorsLayer.GetAllActors().Where(actor => actor.HaveTapAction()).ToList();
            if (all.Count > 0)
            {
                all[i % all.Count].InvokePointerDown();
                all[i % all.Count].OnTapAction();
            }
            await Wait.Until(IsPlayed, .4f);
        }
    }

    static bool IsPlayed() => !Input.Touches.IsEmpty;

    static MapData Meadow()
    {
        var map = Land.Meadow(15);
        var spots = Spots().GetEnumerator();
        foreach (var thing in _things) map.StaticObjects.Add(ActorDataCreator.GenerateStaticItemData(Next(), thing));
        foreach (var gift in map.StaticObjects.OfType<StaticSpawnerItemData>().Where(thing => thing.ObjectType is Star_2 or level_reward_chest_gold_2 or Trade_quest_bag))
            gift.AddToSpawn([Coin_4, Plant_5, Coin_4]);
        map.StaticObjects.Add(new DailyChestItemData(Next(), Daily_chest) { DropId = 70 });
        map.StaticObjects.Add(new StaticExtraResourceItemData(Next()) { Count = 12 });
        map.StaticObjects.Add(new StaticSpawnerItemData(Next(), StaticBubble).AddToSpawn(Chest_gold_3));
        AddBubble(ActorDynamicType.bubble, Plant_4);
        AddBubble(ActorDynamicType.bubble, Totem, Coin_gold);
        AddBubble(ActorDynamicType.Big_bubble, Plant_6);
        return map;

        Cell Next() => spots.MoveNext() ? spots.Current : throw new InvalidOperationException("The picture is full");

        void AddBubble(ActorDynamicType type, params ActorStaticType[] items)
        {
            var bubble = (DynamicBubbleItemData)ActorDataCreator.GenerateDynamicItemData(type, new(GridInfo.Isometric.ToWorld(Next()), 0));
            bubble.AddToSpawn(items.Cast<Enum>());
            map.DynamicObjects.Add(bubble);
        }
    }

    // Rows across the screen, counted in half tiles from the centre.
    static IEnumerable<Cell> Spots() =>
        from row in Enumerable.Range(0, 4)
        from column in Enumerable.Range(0, 9)
        let right = column * 2 - 8 + row % 2
        let down = row * 3 - 4
        select new Cell((right - down) / 2, -(right + down) / 2);
}
