using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using Qel.Utils;
using Qel.Vo;
using Qel.Vo.Data;
using static Engine.Words;
using static Qel.Vo.ActorStaticType;

namespace Gallery.Pages;

/// <summary>All that answers a tap. A press on a thing taps it; without presses they are tapped in turn.</summary>
sealed class Taps : Page
{
    static readonly ActorStaticType[] _things =
    [
        chicken_egg1, Bricks_3, Crystals_3, Coin_storage_1, Fruit_tree_1, Fruit_tree_5, BBQ_grill_2, Flower_bushes_1, Weather_hill,
        Chest_wooden_1, Chest_gold_3, Chest_7, level_reward_chest_gold_2, Chicken_nest, Random_nest, Nest_vault_1, Star_2, purple_star_1,
        Bones_pile, Totem, Small_totem_bear, Greenhouse, Toombstone_2, Large_skull, Incubator, Trade_quest_bag,
    ];

    public override SceneObject Open()
    {
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "taps-cloud"));
        return Layers([new Settled(), new Hand { Object = { Survives = true } }, new FieldHost(0, Meadow())]);
    }

    static MapData Meadow()
    {
        var map = Land.Map(0, -7, -7, GlobalEnums.TileSubType.CampGrass, [.. Enumerable.Repeat("...............", 15)]);
        for (var i = 0; i < _things.Length; i++)
            map.StaticObjects.Add(ActorDataCreator.GenerateStaticItemData(new(i % 6 * 2 - 5, 4 - i / 6 * 2), _things[i]));
        foreach (var gift in map.StaticObjects.OfType<StaticSpawnerItemData>().Where(thing => thing.ObjectType is Star_2 or level_reward_chest_gold_2 or Trade_quest_bag))
            gift.AddToSpawn([Coin_4, Plant_5, Coin_4]);
        map.StaticObjects.Add(new DailyChestItemData(new(-7, 6), Daily_chest) { DropId = 70 });
        map.StaticObjects.Add(new StaticExtraResourceItemData(new(6, 5)) { Count = 12 });
        AddBubble(ActorDynamicType.bubble, -5, 2.5f, Plant_4);
        AddBubble(ActorDynamicType.bubble, -3.4f, 3.4f, Totem, Coin_gold);
        AddBubble(ActorDynamicType.Big_bubble, 4, 3.6f, Plant_6);
        map.StaticObjects.Add(new StaticSpawnerItemData(new(6, 3), StaticBubble).AddToSpawn(Chest_gold_3));
        return map;

        void AddBubble(ActorDynamicType type, float x, float y, params ActorStaticType[] items)
        {
            var bubble = (DynamicBubbleItemData)ActorDataCreator.GenerateDynamicItemData(type, new(x, y, 0));
            bubble.AddToSpawn(items.Cast<Enum>());
            map.DynamicObjects.Add(bubble);
        }
    }

    sealed class Hand : Component, IFrame
    {
        bool _isPlayed;

        protected override void OnStarted()
        {
            TimeController.Init();
            Run(TapInTurn());
        }

        public void OnFrame()
        {
            if (!FieldHost.IsPlayable || Input.Touches is not [{ Phase: TouchPhase.Ended } touch, ..]) return;
            _isPlayed = true;
            foreach (var hit in Input.HitsAt(touch.Place))
                if (hit.Object.FindUp<Actor>() is { } actor)
                {
                    actor.InvokePointerDown();
                    actor.OnTapAction();
                    return;
                }
        }

        IEnumerator<Wait> TapInTurn()
        {
            yield return Wait.Until(() => FieldHost.IsPlayable);
            yield return Wait.Seconds(float.TryParse(Environment.GetEnvironmentVariable("WRENFIELD_TAPS"), out var after) ? after : 4);
            for (var i = 0; !_isPlayed; i++)
            {
                var all = FieldHost.Field.ActorsLayer.GetAllActors().Where(actor => actor.HaveTapAction()).ToList();
                if (all.Count > 0)
                {
                    all[i % all.Count].InvokePointerDown();
                    all[i % all.Count].OnTapAction();
                }
                yield return Wait.Seconds(.4f);
            }
        }
    }
}
