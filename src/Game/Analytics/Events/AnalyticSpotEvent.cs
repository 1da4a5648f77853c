namespace Qel.Vo;

/// <summary>The camp or a trip is entered or left.</summary>
public sealed class AnalyticSpotEvent(bool isOpen) : AnalyticEventBase(isOpen ? "open_spot" : "close_spot")
{
    public override Dictionary<string, object> GetParams()
    {
        var (map, activity) = (GameLevelManager.CurrentMapData!, GameLevelManager.GetInGameActivity());
        return new()
        {
            ["power"] = map.DynamicObjects.Sum(item => BirdPointModel.PointsOf(item.ObjectType)),
            ["coin_storage_capacity"] = Room(ResourceType.Coin),
            ["stone_storage_capacity"] = Room(ResourceType.Stone),
            ["healed_tiles"] = map.Tiles.Count(tile => tile.IsAlive()),
            ["first_time"] = !GameLevelManager.CurLevelInstance!.IsLoadedData,
        };

        int Room(ResourceType type) => PlayerProfile.Instance.ResourcesModel.GetResourceMaxValue(activity.GetIngameActivityCurrency(type));
    }
}
