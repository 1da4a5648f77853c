namespace Qel.Vo;

/// <summary>The templates for all actor types. The pictures come from the catalogue, so one template serves many types.</summary>
static class ActorTemplates
{
    const float HillHeight = 340;

    // Moves the picture of a large thing to the middle of its four tiles. Its own cell is the one nearest to the viewer.
    static readonly Vector3 _middleOfFour = new(0, .78125f, 0);

    /// <summary>Templates by the class of their data. Types that are missing here and below use a plain one.</summary>
    static readonly Dictionary<Type, Func<ActorStatic>> _statics = new()
    {
        [typeof(StaticExtraResourceItemData)] = Pile,
        [typeof(StaticSpawnerItemData)] = TapTemplates.Chest,
        [typeof(DailyChestItemData)] = TapTemplates.DailyChest,
        [typeof(SingleItemStaticSpawnerData)] = TapTemplates.SpecialNest,
        [typeof(PurpleStarItemData)] = TapTemplates.PurpleStar,
        [typeof(BirdhouseItemData)] = () => new ActorBirdhouse(),
        [typeof(ConstructionItemData)] = () => new ActorConstruction(),
        [typeof(StaticIncubatorData)] = () => new IncubatorActor(),
        [typeof(ResourceStorageItemData)] = () => new ActorResourceStorage(),
        [typeof(FountainItemData)] = Fountain,
        [typeof(PuddleItemData)] = () => new ActorStaticPuddle(),
        [typeof(WaterGeneratorItemData)] = () => new ActorStaticWaterGenerator(),
        [typeof(StaticQuestFountainItemData)] = () => new ActorStaticQuestFountain(),
        [typeof(FruitTreeItemData)] = TapTemplates.Tree,
        [typeof(DarkTreeItemData)] = () => new ActorStaticDarkTree(),
        [typeof(DeathTreeItemData)] = () => new ActorRangeLevelTimeSpawnerStatic(),
        [typeof(HarvestByTimeItemData)] = () => new ActorStaticHarvestByTime(),
        [typeof(MushroomBushesData)] = () => new MushroomBushesActor(),
        [typeof(WeatherHillItemData)] = () => TapTemplates.Timed(new WeatherHillItemSpawner(), new OnTapCharges { _spawnDynamicType = ActorDynamicType.Cloud }, HillHeight),
        [typeof(FlowerBushesItemData)] = TapTemplates.Bush,
        [typeof(ToombstoneItemData)] = () => TapTemplates.Timed(Plain(), new OnTapToombstone()),
        [typeof(SmallTotemItemData)] = () => TapTemplates.Timed(Plain(), new OnTapSmallTotem()),
        [typeof(TotemItemData)] = () => TapTemplates.With(new OnTapTotem()),
        [typeof(GreenhouseItemData)] = () => TapTemplates.With(new OnTapGreenhouse()),
        [typeof(StaticEnemyItemData)] = () => new ActorStaticEnemy { _destructionSound = GlobalEnums.OneShotSoundType.TileUnlock }.With(new ActorObstacleComponent()),
        [typeof(StaticEnemySpawnerItemData)] = () => new ActorStaticEnemySpawner(),
        [typeof(StaticAutoSpawnItemData)] = () => new ActorStaticEnemyStatue(),
        [typeof(LargeSkullItemData)] = () => TapTemplates.With(new OnTapLargeSkull()),
    };

    /// <summary>Templates for single types without data of their own.</summary>
    static readonly Dictionary<ActorStaticType, Func<ActorStatic>> _types = new()
    {
        [ActorStaticType.water_1] = Water, [ActorStaticType.water_2] = Water, [ActorStaticType.water_3] = Water, [ActorStaticType.water_4] = Water,
        [ActorStaticType.Water_5] = Water, [ActorStaticType.Water_6] = Water, [ActorStaticType.Water_7] = Water, [ActorStaticType.Water_8] = Water,
        [ActorStaticType.Water_9] = Water, [ActorStaticType.Water_10] = Water, [ActorStaticType.MAD_water_1] = Water, [ActorStaticType.ATL_water_1] = Water,
        [ActorStaticType.Star_1] = TapTemplates.Star, [ActorStaticType.Star_2] = TapTemplates.Star, [ActorStaticType.Star_3] = TapTemplates.Star,
        [ActorStaticType.Star_4] = TapTemplates.Star, [ActorStaticType.Star_5] = TapTemplates.Star, [ActorStaticType.Star_6] = TapTemplates.Star,
        [ActorStaticType.Nest] = () => TapTemplates.Nest(ActorStaticType.Nest), [ActorStaticType.Random_nest] = () => TapTemplates.Nest(ActorStaticType.Random_nest),
        [ActorStaticType.Bones_pile] = TapTemplates.Heap, [ActorStaticType.MAD_grass_2] = TapTemplates.Heap,
        [ActorStaticType.StaticBubble] = () => new ActorStaticBubble(),
        [ActorStaticType.Portal_1] = () => new ActorStaticPortal(), [ActorStaticType.Portal_2] = () => new ActorStaticPortal(),
        [ActorStaticType.Portal_3] = () => new ActorStaticPortal(), [ActorStaticType.Portal_4] = () => new ActorStaticPortal(),
        [ActorStaticType.Trade_quest_bag] = Bag, [ActorStaticType.Trade_quest_bonus_bag] = Bag,
    };

    static readonly Dictionary<Type, Func<ActorDynamic>> _dynamics = new()
    {
        [typeof(AnimalItemData)] = () => new ActorAnimal(),
        [typeof(DynamicBubbleItemData)] = BubbleTemplates.Small,
        [typeof(BigBubbleItemData)] = BubbleTemplates.Big,
        [typeof(DynamicEnemyItemData)] = () => new ActorBugEnemy(),
        [typeof(CloudItemData)] = OnTapCloud.New,
    };

    internal static ActorStatic Make(ActorStaticType type)
    {
        var kind = _types.GetValueOrDefault(type) ?? _statics.GetValueOrDefault(ActorDataCreator.GenerateStaticItemData(default, type).GetType(), Plain);
        var actor = kind();
        LookTemplates.Fit(actor, type);
        TapTemplates.Fit(actor, type);
        ActorGrowthComponent.Fit(actor, type);
        ActorCollectingHpChangeComponent.Fit(actor, type);
        if (!ActorsStorage.Instance.GetActorForm(type).IsMulticell) return actor;
        actor._visualRoot.Position += _middleOfFour;
        actor._visualRoot.Scale *= ActorStaticStorageData.LargeScale;
        return actor;
    }

    internal static ActorDynamic Make(ActorDynamicType type) =>
        type == ActorDynamicType.Ad_bubble ? BubbleTemplates.Video().With(new ActorPathMovingComponent { _useFlyEffect = true }) :
        ActorConfigStorage.Instance.GetDynamicObject(type) is { Gives: not 0 } row ? Floating().With(new OnTapSpawnFromDynamic { _spawnType = row.Gives }, new ActorPathMovingComponent()) :
        _dynamics.GetValueOrDefault(ActorDataCreator.GenerateDynamicItemData(type, default).GetType(), Floating)();

    /// <summary>Sparks over a type that is new to the player.</summary>
    internal static ParticleDestroyer Discovery()
    {
        var end = new ParticleDestroyer { Duration = 2 };
        new Particles { Effect = ArtEffects.Claim() }.With(end);
        return end;
    }

    static ActorStatic Plain()
    {
        var actor = new ActorStatic();
        StaticTemplate(actor).Attach(actor);
        return actor;
    }

    static ActorStatic Fountain()
    {
        var actor = new ActorStatic();
        ActorStaticQuestFountain.RunningWater(actor).Attach(actor);
        return actor.With(new OnTapFountain());
    }

    static ActorStatic Bag() => Plain().With(new OnTapSpawn());

    static ActorStatic Water()
    {
        var (actor, visual, puppet) = (new ActorStatic(), new SpriteRendererActorVisual(), new Puppet { Clips = WaterSkeletonAnimator.Clips }.Hidden());
        StaticTemplate(actor, [puppet], visual).Attach(actor);
        return actor.With(new WaterSkeletonAnimator { _animation = puppet, _actorVisual = visual }, new OnTapWater());
    }

    static ActorStatic Pile()
    {
        var (actor, amount) = (new ActorStatic(), Label("0", 44));
        StaticTemplate(actor, [amount.Put(0, 30)], new ExtraResourcesVisual { _text = amount }).Attach(actor);
        return actor.With(new OnTapExtraResource());
    }

    static ActorDynamic Floating()
    {
        var actor = new ActorDynamic();
        DynamicTemplate(actor, new SpriteRendererActorVisual(), new Figure()).Attach(actor);
        return actor;
    }
}
