namespace Qel.Vo;

/// <summary>What is copied for each type. Pictures come from the catalogue, so one template serves a whole kind.</summary>
static class ActorTemplates
{
    const float BirdScale = .86f;

    // The picture of a large thing has its foot where its four tiles meet, the thing stands on the nearest of them.
    static readonly Vector3 _middleOfFour = new(0, .78125f, 0);

    /// <summary>Kinds that are more than a picture, by what they save. All others are plain.</summary>
    static readonly Dictionary<Type, Func<ActorStatic>> _statics = new()
    {
        [typeof(StaticExtraResourceItemData)] = Pile,
    };

    static readonly Dictionary<Type, Func<ActorDynamic>> _dynamics = new()
    {
        [typeof(AnimalItemData)] = () => Moving(new ActorAnimal(), ArtClips.Birds),
        [typeof(DynamicEnemyItemData)] = () => Moving(new ActorBugEnemy(), ArtClips.Bugs),
    };

    internal static ActorStatic Make(ActorStaticType type)
    {
        var actor = _statics.GetValueOrDefault(ActorDataCreator.GenerateStaticItemData(default, type).GetType(), Plain)();
        if (!ActorsStorage.Instance.GetActorForm(type).IsMulticell) return actor;
        actor._visualRoot.Position += _middleOfFour;
        actor._visualRoot.Scale *= ActorStaticStorageData.LargeScale;
        return actor;
    }

    internal static ActorDynamic Make(ActorDynamicType type) =>
        _dynamics.GetValueOrDefault(ActorDataCreator.GenerateDynamicItemData(type, default).GetType(), Floating)();

    /// <summary>Sparks over a type that the player has never had before.</summary>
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

    static ActorStatic Pile()
    {
        var (actor, amount) = (new ActorStatic(), Label("0", 44));
        StaticTemplate(actor, [amount.Put(0, 30)], new ExtraResourcesVisual { _text = amount }).Attach(actor);
        return actor;
    }

    static ActorDynamic Floating()
    {
        var actor = new ActorDynamic();
        DynamicTemplate(actor, new SpriteRendererActorVisual(), new Figure()).Attach(actor);
        return actor;
    }

    static ActorDynamic Moving(ActorDynamic actor, IReadOnlyDictionary<string, Func<PuppetClip>> clips)
    {
        var puppet = new Puppet { Clips = clips, Clip = clips["idle"] }.Put(0, 0, BirdScale);
        DynamicTemplate(actor, new ActorAnimalVisual(), puppet).With(new ActorSkeletonAnimator { _animation = puppet }).Attach(actor);
        return actor;
    }
}
