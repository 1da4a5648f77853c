using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>Creates the save record that fits each object type.</summary>
public static class ActorDataCreator
{
    // Types of trips (10000 + n and 20000 + n) use the record of the camp's type n, with these exceptions.
    public static StaticItemData GenerateStaticItemData(Cell pos, ActorStaticType objectType) => objectType switch
    {
        MAD_grass_1 or MAD_grass_2 or MAD_Dead_tree_1 or MAD_Dead_tree_2
            or MAD_Dead_tree_3 or ATL_Plant_1 or ATL_grass_1 or ATL_grass_2
            or ATL_Dead_tree_1 or ATL_Dead_tree_2 or ATL_Dead_tree_3
            => new CollectableItemData(pos, objectType),
        MAD_Fountain_unblocked or MAD_Fountain_unblocked_2 or MAD_DragonTrees_4 or MAD_DragonTrees_5
            or MAD_DragonTrees_6 or MAD_herbal_stone_1
            => new StaticItemData(pos, objectType),
        MAD_Stone_obstacle_4_clone => new StaticEnemyItemData(pos, objectType),
        ATL_Fruit_tree_sprout => new FruitTreeItemData(pos, objectType),
        ATL_Log_1 or ATL_Log_2 or ATL_Puddle_1 or ATL_Puddle_2
            or ATL_Puddle_3 or ATL_MushroomLog_1 or ATL_MushroomLog_2 or ATL_herbal_stone_2
            or ATL_herbal_stone_3 or ATL_herbal_stone_4 or ATL_herbal_stone_5 or ATL_herbal_stone_6
            or ATL_herbal_stone_7 or ATL_herbal_stone_8
            => new StaticTransformItemData(pos, objectType),
        ATL_Mushrooms_1 or ATL_Mushrooms_2 or ATL_Mushrooms_3 => new HarvestByTimeItemData(pos, objectType),
        ATL_bird_metal_nest or ATL_booby_nest or ATL_dodo_nest or ATL_kookaburra_nest
            or ATL_seahorse_nest
            => new SingleItemStaticSpawnerData(pos, objectType),
        _ => LikeInCamp(pos, objectType),
    };

    public static DynamicItemData GenerateDynamicItemData(ActorDynamicType dynamicObjectType, Vector3 worldPos) => dynamicObjectType switch
    {
        ActorDynamicType.bubble => new DynamicBubbleItemData(dynamicObjectType, worldPos),
        ActorDynamicType.Enemy_bug_1 or ActorDynamicType.Enemy_bug_2 or ActorDynamicType.Enemy_bug_3
            or ActorDynamicType.Enemy_bug_4 or ActorDynamicType.Enemy_bug_5
            => new DynamicEnemyItemData(dynamicObjectType, worldPos),
        ActorDynamicType.Cloud or ActorDynamicType.MAD_Cloud or ActorDynamicType.ATL_Cloud => new CloudItemData(dynamicObjectType, worldPos),
        ActorDynamicType.Big_bubble => new BigBubbleItemData(dynamicObjectType, worldPos),
        _ when IsBird(dynamicObjectType)
            => new AnimalItemData(dynamicObjectType, worldPos, ActorConfigStorage.Instance.GetDynamicObject(dynamicObjectType)?.StartEnergy ?? 0),
        _ => new DynamicItemData(dynamicObjectType, worldPos),
    };

    public static ActorItemData GenerateItemData(Enum type) => type switch
    {
        ActorStaticType staticType => GenerateStaticItemData(default, staticType),
        ActorDynamicType dynamicType => GenerateDynamicItemData(dynamicType, default),
        _ => throw new ArgumentOutOfRangeException(nameof(type), $"Unknown type: {type} ({type.GetType().FullName})"),
    };

    static StaticItemData LikeInCamp(Cell pos, ActorStaticType objectType) => (ActorStaticType)((int)objectType % 10000) switch
    {
        Fountain_unblocked or Fountain_unblocked_2 or Fountain_unblocked_3 => new FountainItemData(pos, objectType),
        Fruit_seeds_1 or Seeds_2 or Fluff_1 or DragonSeed
            or DragonLeaf or herbal_stone_fluff or herbal_stone_1 or Dark_tree_seed
            or BBQ_grill_start
            => new StaticTransformItemData(pos, objectType),
        Fruit_tree_1 or Fruit_tree_2 or Fruit_tree_3 or Fruit_tree_4
            or Fruit_tree_5 or Fruit_tree_6 or Fruit_tree_7 or Fruit_tree_8
            or Fruit_tree_9 or BBQ_grill_1 or BBQ_grill_2 or BBQ_grill_3
            or BBQ_grill_4 or BBQ_grill_5 or BBQ_grill_6 or BBQ_grill_7
            or BBQ_grill_8 or BBQ_grill_9 or BBQ_grill_10 or BBQ_grill_11
            => new FruitTreeItemData(pos, objectType),
        Stone_1 or Skull_1 or Bone_1 or Skeleton
            or Bones_pile or Dry_bush or Fruit_from_tree_1 or Skull_2
            or Skull_3 or Fruit_from_tree_2 or Dry_bush_2 or Fruit_from_tree_3
            or Fruit_from_tree_4 or Fruit_from_tree_5 or Fruit_from_tree_6 or Big_skeleton_1
            or Dry_bush_3 or Fruit_from_tree_7
            => new CollectableItemData(pos, objectType),
        Star_1 or Star_2 or Chest_wooden_1 or Chest_silver_2
            or Chest_gold_3 or Nest or StaticBubble or Random_nest
            or Star_3 or Star_4 or Star_5 or Chest_4
            or Chest_Crystal or level_reward_chest_bronze_1 or level_reward_chest_bronze_2 or level_reward_chest_bronze_3
            or level_reward_chest_bronze_4 or level_reward_chest_silver_1 or level_reward_chest_silver_2 or level_reward_chest_silver_3
            or level_reward_chest_silver_4 or level_reward_chest_gold_1 or level_reward_chest_gold_2 or level_reward_chest_gold_3
            or level_reward_chest_gold_4 or red_paid_chest_1 or red_paid_chest_2 or red_paid_chest_3
            or Feathers_paid_chest_1 or Feathers_paid_chest_2 or Feathers_paid_chest_3 or Crystalls_chest_1
            or Crystalls_chest_2 or Crystalls_chest_3 or Stars_chest_1 or Stars_chest_2
            or Stars_chest_3 or Nest_vault_1 or Nest_vault_2 or Super_nest_vault_1
            or Super_nest_vault_2 or Shop_chest_silver_1 or Shop_chest_gold_1 or Shop_chest_ruby_1
            or Shop_chest_emerald_1 or Trade_quest_bag or Trade_quest_bonus_bag or Chest_5
            or Big_Chest or Star_6 or Chest_6 or Chest_7
            or Shop_chest_gold_2 or Shop_chest_ruby_2 or Shop_chest_emerald_2 or red_paid_chest_4
            or Crystalls_chest_4 or Feathers_paid_chest_4 or Stars_Chest_4 or level_reward_chest_bronze_5
            or level_reward_chest_bronze_6 or level_reward_chest_silver_5 or level_reward_chest_silver_6 or level_reward_chest_gold_5
            or level_reward_chest_gold_6
            => new StaticSpawnerItemData(pos, objectType),
        Birdhouse_1 or Birdhouse_2 or Birdhouse_3 or Birdhouse_4
            or Birdhouse_5 or Birdhouse_6 or Birdhouse_7 or Birdhouse_8
            => new BirdhouseItemData(pos, objectType),
        Chicken_nest or Duck_nest or Goose_nest or Turkey_nest
            or BlueJay_nest or California_nest or Cardinal_nest or Crow_nest
            or Dove_nest or Drake_nest or Eagle_nest or Flamingo_nest
            or Fregata_nest or Gull_nest or Hornbill_nest or Hummingbird_nest
            or Owl_nest or Parrot_nest or Pelican_nest or Penguin_nest
            or Puffin_nest or Swallow_nest or Swan_nest or Vulture_nest
            or Pheasant_nest or Toucan_nest or Woodpecker_nest
            => new SingleItemStaticSpawnerData(pos, objectType),
        Birdhouse_construction => new ConstructionItemData(pos, objectType),
        Daily_chest => new DailyChestItemData(pos, objectType),
        ExtraResource => new StaticExtraResourceItemData(pos),
        Enemy_static or Rotten_Log or Stone_obstacle_1 or Stone_obstacle_2
            or Stone_obstacle_3 or Stone_obstacle_4
            => new StaticEnemyItemData(pos, objectType),
        Coin_storage_1 or Coin_storage_2 or Coin_storage_3 or Stone_storage_1
            or Stone_storage_2 or Stone_storage_3 or Stone_storage_4 or Stone_storage_5
            or Stone_storage_6 or Stone_storage_7 or Coin_storage_4 or Coin_storage_5
            or Coin_storage_6 or Coin_storage_7 or Stone_storage_8 or Coin_storage_8
            => new ResourceStorageItemData(pos, objectType),
        Incubator or Incubator_2 or Incubator_3 or Incubator_4
            or Incubator_5 or Incubator_6 or Incubator_7
            => new StaticIncubatorData(pos, objectType),
        Quest_fountain or Quest_fountain_2 or Quest_fountain_3 or Quest_fountain_4
            or Quest_fountain_5 or Quest_fountain_6
            => new StaticQuestFountainItemData(pos, objectType),
        Dead_tree_1 or Dead_tree_2 or Dead_tree_3 or DragonTrees_4
            or DragonTrees_5 or DragonTrees_6 or Mushroom_tree_1 or DragonTrees_7
            or DragonTrees_8 or DragonTrees_9 or DragonTrees_10
            => new DeathTreeItemData(pos, objectType),
        Totem or Totem_2 or Totem_3 or Totem_4 => new TotemItemData(pos, objectType),
        Water_generator_1 or Water_generator_2 or Water_generator_3 or Water_generator_4
            or Water_generator_5
            => new WaterGeneratorItemData(pos, objectType),
        Flower_bushes_1 or Flower_bushes_2 or Flower_bushes_3 or Flower_bushes_4
            or Flower_bushes_5 or Flower_bushes_6 or Flower_bushes_7 or Flower_bushes_8
            or Flower_bushes_9
            => new FlowerBushesItemData(pos, objectType),
        Weather_hill or Weather_hill_2 => new WeatherHillItemData(pos, objectType),
        Dark_tree_1 or Dark_tree_2 or Dark_tree_3 or Dark_tree_4
            or Dark_tree_5 or Dark_tree_6 or Dark_tree_7 or Dark_tree_8
            or Dark_tree_9 or Dark_tree_10
            => new DarkTreeItemData(pos, objectType),
        Greenhouse => new GreenhouseItemData(pos, objectType),
        Puddle_1 or Puddle_2 or Puddle_1_2 or Puddle_3
            or Puddle_4 or Puddle_5 or Puddle_6 or Puddle_7
            or Puddle_8
            => new PuddleItemData(pos, objectType),
        Mushrooms_4 or Mushrooms_5 or Mushrooms_6 or Mushrooms_7
            or Mushrooms_8 or Mushrooms_2_4 or Mushrooms_2_5 or Mushrooms_2_6
            or Mushrooms_2_7 or Mushrooms_9 or Mushrooms_10 or Mushrooms_11
            or Mushrooms_2_8 or Mushrooms_2_9 or Mushrooms_2_10
            => new HarvestByTimeItemData(pos, objectType),
        Toombstone_1 or Toombstone_2 or Toombstone_3 or Toombstone_4
            or Toombstone_5 or Toombstone_6 or Toombstone_7 or Toombstone_8
            => new ToombstoneItemData(pos, objectType),
        Deep_cave_1 or Deep_cave_2 or Deep_cave_3 or Deep_cave_4 => new StaticEnemySpawnerItemData(pos, objectType),
        Large_skull => new LargeSkullItemData(pos, objectType),
        Enemy_Statue_1 or Enemy_Statue_2 or Enemy_Statue_3 or Enemy_Statue_4
            or Enemy_Statue_5
            => new StaticAutoSpawnItemData(pos, objectType),
        Mushroom_bushes_1 or Mushroom_bushes_2 or Mushroom_bushes_3 or Mushroom_bushes_4
            or Mushroom_bushes_5
            => new MushroomBushesData(pos, objectType),
        Small_totem_bear or Small_totem_bird or Small_totem_boar or Small_totem_deer
            or Small_totem_sheep
            => new SmallTotemItemData(pos, objectType),
        purple_star_1 or purple_star_2 => new PurpleStarItemData(pos, objectType),
        _ => new StaticItemData(pos, objectType),
    };

    internal static bool IsBird(ActorDynamicType type) =>
        (int)type is (>= 1 and <= 3) or (>= 6 and <= 18) or (>= 22 and <= 41) or (>= 44 and <= 59) or (>= 66 and <= 120)
            or 122 or (>= 20124 and <= 20143);
}
