namespace Qel.Vo;

/// <summary>Gives everything on the reef's field a part that is seen under water.</summary>
public sealed class UnderwaterController : Component
{
    [Inject] public IPlaygroundLayersContainer Core { get; internal set; } = null!;
    internal Func<UnderwaterItem> _underwaterItem = () => new();

    /// <summary>Adds the part to all things on the field, and to those that are added later.</summary>
    public void Configurate()
    {
        this.On<ActorAddToGame>(AddStaticActor);
        Init();
    }

    public void Init()
    {
        foreach (var actor in Core.ActorsLayer.StaticActors.ToArray()) SpawnUnderwaterLine(actor);
    }

    public void AddStaticActor(ActorAddToGame ev)
    {
        if (ev.Actor is ActorStatic actor) AddStaticActor(actor);
    }

    public void AddStaticActor(ActorStatic actor) => SpawnUnderwaterLine(actor);

    public void SpawnUnderwaterLine(ActorStatic actor)
    {
        if (!IsValidType(actor)) return;
        if (actor.ActorVisual is not SpriteRendererActorVisual { SpriteRenderer: { } renderer })
        {
            Log.Warning($"Can't find SpriteRendererActorVisual from {actor.Data?.CurType}");
            return;
        }
        var item = _underwaterItem();
        renderer.Object.Add(item);
        item.Configurate(actor).Forget();
    }

    public static bool IsValidType(ActorStatic actor) => actor.StaticData?.ObjectType != ActorStaticType.StaticBubble;
}
