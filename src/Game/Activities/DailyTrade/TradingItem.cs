namespace Qel.Vo;

/// <summary>Stands for a thing that was handed over, while it goes.</summary>
public sealed class TradingItem : Component
{
    readonly Figure _sprite = new() { Layer = SortingLayers.Drag };

    public TradingItem() => Object.Add(_sprite, Sparkles(3, 60));

    public void SetItem(ActorStaticType type) => ActorsStorage.Instance.GetStorageData(type)?.GetActorSpriteAsync(sprite => _sprite.Sprite = sprite);
}
