namespace Qel.Vo;

public static class LayersUtility
{
    public static DynamicBubbleItemData CreateBubbleData(Vector3 position) =>
        (DynamicBubbleItemData)ActorDataCreator.GenerateDynamicItemData(ActorDynamicType.bubble, position);

    public static List<TileData> GetTilesOfGroup(int groupId) => GameLevelManager.CurrentMapData!.Tiles.FindAll(tile => tile.TileGroup == groupId);
}
