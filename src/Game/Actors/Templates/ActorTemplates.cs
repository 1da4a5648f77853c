namespace Qel.Vo;

/// <summary>What things on the field are made of. Their pictures come from the catalogue, so one template serves a whole kind.</summary>
static class ActorTemplates
{
    const float BirdScale = .86f;

    // The picture of a large thing has its foot where its four tiles meet, the thing stands on the nearest of them.
    static readonly Vector3 _middleOfFour = new(0, .78125f, 0);

    /// <summary>Kinds with a class of their own, by what they save.</summary>
    static readonly Dictionary<Type, Func<ActorStatic>> _statics = [];

    static readonly Dictionary<Type, Func<ActorDynamic>> _dynamics = new()
    {
        [typeof(AnimalItemData)] = () => Puppet(new ActorAnimal(), ArtClips.Birds),
        [typeof(DynamicEnemyItemData)] = () => Puppet(new ActorBugEnemy(), ArtClips.Bugs),
    };

    internal static ActorStatic Make(ActorStaticType type)
    {
        var actor = _statics.TryGetValue(ActorDataCreator.GenerateStaticItemData(default, type).GetType(), out var kind) ? kind() : Plain();
        if (!ActorsStorage.Instance.GetActorForm(type).IsMulticell) return actor;
        actor._visualRoot.Position += _middleOfFour;
        actor._visualRoot.Scale *= ActorStaticStorageData.LargeScale;
        return actor;
    }

    internal static ActorDynamic Make(ActorDynamicType type) =>
        _dynamics.TryGetValue(ActorDataCreator.GenerateDynamicItemData(type, default).GetType(), out var kind) ? kind() : Floating();

    /// <summary>A thing on cells: its picture, and other parts over it in the units of that picture. Ends in Build of its class.</summary>
    internal static SceneObject StaticTemplate(ActorStatic actor, ReadOnlySpan<SceneObject?> parts = default)
    {
        var visual = new SpriteRendererActorVisual();
        Show(actor, visual, visual._visual = new Figure(), parts);
        return new SceneObject(null, [actor._visualRoot]).With(new Collider(), new StaticActorObjectRendersOrderOverrider(), new ActorSpriteByTile());
    }

    /// <summary>A thing that moves freely. Ends in Build of its class.</summary>
    internal static SceneObject DynamicTemplate<T>(ActorDynamic actor, RendererActorVisual<T> visual, T picture, ReadOnlySpan<SceneObject?> parts = default) where T : Drawn
    {
        visual._visual = picture;
        actor._actorVisual = visual;
        var group = visual._sortingGroup = new SortingGroup();
        return new SceneObject(group, [Piece(picture).With(visual), .. parts])
            .With(new Collider(), new SortingGroupRenderOrderOverrider { _sortingGroup = group }, new DynamicActorObjectRendersOrderOverrider());
    }

    static ActorStatic Plain()
    {
        var actor = new ActorStatic();
        StaticTemplate(actor).Attach(actor);
        return actor;
    }

    static ActorDynamic Floating()
    {
        var actor = new ActorDynamic();
        DynamicTemplate(actor, new SpriteRendererActorVisual(), new Figure()).Attach(actor);
        return actor;
    }

    static ActorDynamic Puppet(ActorDynamic actor, IReadOnlyDictionary<string, Func<PuppetClip>> clips)
    {
        var puppet = new Puppet { Clips = clips, Clip = clips["idle"] }.Put(0, 0, BirdScale);
        DynamicTemplate(actor, new ActorAnimalVisual(), puppet).With(new ActorSkeletonAnimator { _animation = puppet }).Attach(actor);
        return actor;
    }

    // A single picture sorts itself; several are sorted as one.
    static void Show(ActorStatic actor, SpriteRendererActorVisual visual, Figure picture, ReadOnlySpan<SceneObject?> parts)
    {
        actor._actorVisual = visual;
        if (parts.IsEmpty)
        {
            actor._visualRoot = Piece(picture).With(visual, new RenderOrderOverrider { _renderer = picture });
            return;
        }
        var group = visual._sortingGroup = new SortingGroup();
        actor._visualRoot = new SceneObject(group, [picture, .. parts]).With(visual, new SortingGroupRenderOrderOverrider { _sortingGroup = group });
    }
}
