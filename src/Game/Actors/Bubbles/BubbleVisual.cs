namespace Qel.Vo;

/// <summary>The look of a bubble, with the icon of the first thing inside.</summary>
public sealed class BubbleVisual : SpriteRendererActorVisual
{
    const float OneTile = 256, LargeScale = .7f;

    internal float _itemScale = .6f, _itemHeight = 52;
    readonly Figure _glints = new() { Part = "front" };

    public BubbleVisual() => _additional.AddRange([new Figure(), _glints]);

    /// <summary>The figure for the thing inside.</summary>
    public Figure ItemRenderer => _additional[0]!;

    /// <summary>The parts to add to the bubble, from back to front.</summary>
    internal SceneObject[] Inside => [ItemRenderer, _glints];

    public override void LoadVisual(Enum objectType)
    {
        base.LoadVisual(objectType);
        UpdateDrop();
    }

    public override void LoadAdditionalSpriteLoaders()
    {
        base.LoadAdditionalSpriteLoaders();
        _glints.Sprite = _visual!.Sprite;
    }

    public void UpdateDrop()
    {
        var content = CurrentActor.Data switch
        {
            DynamicBubbleItemData { Actors: [StaticExtraResourceItemData pile, ..] } => ActorsStorage.Instance.GetExtraResourceIco(pile.ResourceType),
            DynamicBubbleItemData { Actors: [ConstructionItemData site, ..] } => ActorsStorage.Instance.GetConstructionStorageData(site.ConstructingBuilding)?.GetIcon(),
            DynamicBubbleItemData { Actors: [var first, ..] } => IconOf(first.CurType),
            // An empty bubble shows no icon.
            DynamicBubbleItemData => default(Sprite),
            StaticSpawnerItemData { SpawnList: [var first, ..] } => IconOf(first),
            var other => Wrong(other),
        };
        if (content is not { } picture) return;
        var item = ItemRenderer;
        item.Sprite = picture;
        if (picture.Name != null) item.Put(0, -_itemHeight, picture.Size.X > OneTile ? _itemScale * LargeScale : _itemScale);
    }

    static Sprite? IconOf(Enum type) => ActorsStorage.Instance.GetStorageData(type)?.GetIcon();

    static Sprite? Wrong(ActorItemData? data)
    {
        Log.Error($"Bubble has invalid drop data: {data} ({data?.GetType().FullName})");
        return null;
    }
}
