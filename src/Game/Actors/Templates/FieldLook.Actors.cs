namespace Qel.Vo;

// The parts that every actor has. A template ends with Build(StaticTemplate(this, [...])).
static partial class FieldLook
{
    /// <summary>Creates the look of a thing: the picture of its type and other parts. Their positions are in units of the picture.</summary>
    internal static SceneObject StaticTemplate(ActorStatic actor, ReadOnlySpan<SceneObject?> parts = default, SpriteRendererActorVisual? visual = null)
    {
        visual ??= new();
        actor._actorVisual = visual;
        actor._visualRoot = parts.IsEmpty ? Single(visual) : Grouped(visual, parts);
        return new SceneObject(null, [actor._visualRoot])
            .With(new Collider(), new StaticActorObjectRendersOrderOverrider(), new ActorSpriteByTile(), new MoveReactionAnimate { targetTransform = actor._visualRoot })
            .With(new ActorTapScaleAnimation(), new ActorMergeScaleAnimation(), new ActorSpawnScaleAnimation(), new AnimalCollectedItemScaleAnim(), new ActorFadeIn());
    }

    /// <summary>An actor that moves freely, with its picture or puppet.</summary>
    internal static SceneObject DynamicTemplate<T>(ActorDynamic actor, RendererActorVisual<T> visual, T picture, ReadOnlySpan<SceneObject?> parts = default) where T : Drawn
    {
        (actor._actorVisual, visual._visual) = (visual, picture);
        var group = visual._sortingGroup = new();
        return new SceneObject(group, [picture.With(visual), .. parts])
            .With(new Collider(), new SortingGroupRenderOrderOverrider { _sortingGroup = group }, new DynamicActorObjectRendersOrderOverrider(), new ActorPositionValidator());
    }

    // A thing with a single picture needs no group for sorting.
    static SceneObject Single(SpriteRendererActorVisual visual) => (visual._visual = new Figure()).Object.With(visual, new RenderOrderOverrider { _renderer = visual._visual });

    static SceneObject Grouped(SpriteRendererActorVisual visual, ReadOnlySpan<SceneObject?> parts)
    {
        var group = visual._sortingGroup = new();
        return new SceneObject(group, [visual._visual = new Figure(), .. parts]).With(visual, new SortingGroupRenderOrderOverrider { _sortingGroup = group });
    }
}
