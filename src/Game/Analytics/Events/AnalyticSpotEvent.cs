/*
 * Reports "open_spot" or "close_spot" with the state of the current map. The map and the level
 * instance must exist when GetParams runs, so a closing event has to be sent before they are gone.
 */
namespace Qel.Vo;

/// <summary>Sent when the player enters or leaves the camp or a trip.</summary>
public sealed class AnalyticSpotEvent(bool isOpen) : AnalyticEventBase(isOpen ? "open_spot" : "close_spot")
{
    public override Dictionary<string, object> GetParams()
    {
        var (map, activity) = (GameLevelManager.CurrentMapData!, GameLevelManager.GetInGameActivity());
        // This power sums the objects now on the map, unlike the highest power that other events
        // send.
        return base.GetParams()
            .With("power", (decimal)map.DynamicObjects.Sum(item => BirdPointModel.PointsOf(item.ObjectType)))
            .With("coin_storage_capacity", Room(ResourceType.Coin)).With("stone_storage_capacity", Room(ResourceType.Stone))
            .With("healed_tiles", map.Tiles.Count(tile => tile.IsAlive())).With("first_time", !GameLevelManager.CurLevelInstance!.IsLoadedData)
            .AddCampProgress().AddSpotParams(withProgress: true);

        // Coin and Stone are first mapped to the currencies of the current trip, so the capacity
        // is that of the place's own storage.
        int Room(ResourceType type) => PlayerProfile.Instance.ResourcesModel.GetResourceMaxValue(activity.GetIngameActivityCurrency(type));
    }
}
