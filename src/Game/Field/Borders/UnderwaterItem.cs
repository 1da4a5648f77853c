/*
 * Shows a second sprite at the lower edge of a thing on the field. Configurate leads the work: it
 * finds the storage entry for the thing, waits for the main sprite, places the part, sets its
 * sprite and joins it to the thing's render order and visual. The helper methods read
 * _actorStatic, so it is set before they run.
 */
namespace Qel.Vo;

/// <summary>The underwater part of one thing, drawn together with it.</summary>
public sealed class UnderwaterItem : Component
{
    internal Figure _spriteRenderer = new();
    internal RenderOrderOverrider _renderOrderOverrider;
    ActorStatic _actorStatic = null!;

    internal UnderwaterItem() => Build(_spriteRenderer.With(_renderOrderOverrider = new() { _renderer = _spriteRenderer, _orderOffset = -1 }));

    public static bool IsConstruction(ActorStaticType type) => type == ActorStaticType.ATL_Birdhouse_construction;

    public static bool IsExtraResource(ActorStaticType type) => type == ActorStaticType.ExtraResource;

    public async Task Configurate(ActorStatic actorStatic)
    {
        _actorStatic = actorStatic;
        if (GetActorUnderwaterStorage() is not { } storage || actorStatic.ActorVisual is not SpriteRendererActorVisual { SpriteRenderer: { } renderer } visual) return;
        // The placement reads the bounds of the main picture, so its sprite must be there first.
        if (renderer.Sprite == default) await AsyncTaskHelper.WaitForSpriteLoad(renderer);
        // The part or the thing may have been destroyed during the wait.
        if (!this.IsAlive() || !renderer.IsAlive()) return;
        SetupUnderwaterPosition(renderer);
        UpdateSprite(storage);
        SetStaticOrderOverrider();
        visual.AddSpriteRenderToArray(_spriteRenderer);
        visual.SyncAdditionalRendererLayerWithMain();
        if (actorStatic.CurrentTileData is { IsUnderClouds: true }) actorStatic.GetActorComponent<ActorFadeIn>()?.SetGrayscale(withFadeIn: true);
    }

    /// <summary>Moves the part to the lower edge of the thing's picture.</summary>
    public void SetupUnderwaterPosition(Figure actorSR)
    {
        var place = actorSR.Object.WorldPosition;
        // Keeps X and Z. For a picture that reaches from Y 2 to Y 4, the part goes to Y 2.
        Object.WorldPosition = place with { Y = actorSR.Bounds.Min.Y };
    }

    public void UpdateSprite(UnderwaterStorageModifier storage)
    {
        // The icon of the building site remains only when the storage has no underwater sprite,
        // since the next step overwrites it.
        if (TryGetConstructionData(out var data) && ActorsStorage.Instance.GetConstructionStorageData(data.ConstructingBuilding)?.GetIcon() is { } site) _spriteRenderer.Sprite = site;
        if (storage.UnderwaterSprite is { } sprite) _spriteRenderer.Sprite = sprite;
        else Log.Error($"{_actorStatic.StaticData!.ObjectType} UnderwaterSprite equals null");
    }

    public void SetStaticOrderOverrider()
    {
        if (_actorStatic.Object.Find<StaticActorObjectRendersOrderOverrider>() is not { } order) return;
        order.AddRenderOrderOverrider(_renderOrderOverrider);
        order.UpdateRenderOrder();
    }

    public UnderwaterStorageModifier? GetActorUnderwaterStorage()
    {
        var (storage, data) = (ActorsStorage.Instance, _actorStatic.StaticData!);
        UnderwaterStorageModifier? found;
        // Extra resources are found by resource type and building sites by the building under
        // construction, while other things are found by their own type. A null result makes
        // Configurate stop without drawing.
        if (data is StaticExtraResourceItemData pile) storage.TryGetExtraResourcesStorageModifier(pile.ResourceType, out found);
        else if (TryGetConstructionData(out var site)) storage.TryGetConstructionStorageModifier(site.ConstructingBuilding, out found);
        else storage.TryGetStorageModifier(data.ObjectType, out found);
        return found;
    }

    public bool TryGetConstructionData([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out ConstructionItemData? data)
    {
        data = _actorStatic.StaticData as ConstructionItemData;
        // Construction data of other types is dropped, so those things take the general lookup by
        // object type.
        if (data != null && !IsConstruction(data.ObjectType)) data = null;
        return data != null;
    }
}
