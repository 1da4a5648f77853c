namespace Qel.Vo;

/// <summary>Finds what lies on the land of a finished trip but belongs to the camp: coins, bricks, crystals and energy. That land is cleared afterwards.</summary>
public static class TripLuggage
{
    /// <summary>Reads the saved map, because a trip can also end while the player is in the camp.</summary>
    public static async Task<List<Enum>> Find(IngameActivityType trip)
    {
        if (RemoteSaveManager.Instance is not { } saves || await saves.LoadLevel(IngameActivityHelper.ToLevelId(trip)) is not { } map) return [];
        LayersUtility.UpdateCloudedState(map);
        var reachable = map.Tiles.Where(tile => tile.IsAvailableToAction).Select(tile => tile.position).ToHashSet();
        return [.. map.StaticObjects.Where(thing => reachable.Contains(thing.currentPosition))
            .Concat(map.DynamicObjects.OfType<DynamicBubbleItemData>().SelectMany(bubble => bubble.Actors))
            .Select(thing => thing.CurType)
            .Where(type => ResourceTools.ConvertObjectTypeToResourceType(type) is ResourceType.Coin or ResourceType.Stone or ResourceType.Crystal or ResourceType.Energy)];
    }
}
