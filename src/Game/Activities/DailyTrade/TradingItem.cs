namespace Qel.Vo;

/// <summary>A picture that takes the place of a thing that was handed over, and animates its leaving.</summary>
public sealed class TradingItem : Component
{
    const float FlightSeconds = 1, ShrinkSeconds = .5f, FlightHeight = 1.5f;

    readonly Figure _sprite = new() { Layer = SortingLayers.Drag };

    public TradingItem() => Object.Add(_sprite, Sparkles(3, 60));

    public void SetItem(ActorStaticType type) => ActorsStorage.Instance.GetStorageData(type)?.GetActorSpriteAsync(sprite => _sprite.Sprite = sprite);

    /// <summary>Lets the picture fly to finishPosition, or shrinks it on the spot when there is none.</summary>
    internal static void SeeOff(Actor actor, Vector3? finishPosition)
    {
        var item = OpenScene.Place(new TradingItem { Object = { Position = actor.WorldPosition } });
        item.SetItem((ActorStaticType)actor.Data!.CurType);
        var flight = new Sequence(item).Insert(FlightSeconds - ShrinkSeconds, item.ScaleTo(0, ShrinkSeconds)).OnComplete(() => item.Object.Destroy());
        if (finishPosition is { } finish) flight.Insert(0, item.JumpTo(finish, FlightHeight, FlightSeconds));
    }
}
