namespace Qel.Vo;

/// <summary>The templates for all actor types. The pictures come from the catalogue, so one template serves many types. content/tables/families.tsv chooses the template.</summary>
static partial class ActorTemplates
{
    const float HillHeight = 340;

    // Moves the picture of a large thing to the middle of its four tiles. Its own cell is the one nearest to the viewer.
    static readonly Vector3 _middleOfFour = new(0, .78125f, 0);

    internal static ActorStatic Make(ActorStaticType type)
    {
        var actor = New(type);
        LookTemplates.Fit(actor, type);
        TapTemplates.Fit(actor, type);
        ActorGrowthComponent.Fit(actor, type);
        ActorCollectingHpChangeComponent.Fit(actor, type);
        if (!ActorsStorage.Instance.GetActorForm(type).IsMulticell) return actor;
        actor._visualRoot.Position += _middleOfFour;
        actor._visualRoot.Scale *= ActorStaticStorageData.LargeScale;
        return actor;
    }

    internal static ActorDynamic Make(ActorDynamicType type)
    {
        var actor = New(type);
        if (actor.Object.Find<OnTapSpawnFromDynamic>() is { } drop && ActorConfigStorage.Instance.GetDynamicObject(type) is { } row) drop._spawnType = row.Gives;
        return actor;
    }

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

    static ActorStatic WeatherHill() => TapTemplates.Timed(new WeatherHillItemSpawner(), new OnTapCharges(), HillHeight);

    static ActorStatic Obstacle() => new ActorStaticEnemy { _destructionSound = GlobalEnums.OneShotSoundType.TileUnlock }.With(new ActorObstacleComponent());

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

    static ActorDynamic Drifting() => Floating().With(new OnTapSpawnFromDynamic { _doubleSpawnProbablity = .1f }, new ActorPathMovingComponent());
}
