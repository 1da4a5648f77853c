namespace Qel.Vo;

public sealed class ResourceWindowAtlantisStoneState() : ResourceWindowStateBase(ResourceType.AtlantisStone, "[resource_info_title_atlantis_stone]",
    ["[how_to_get_atlantis_stone_0]", "[how_to_get_atlantis_stone_1]"],
    ["[where_spend_atlantis_stone_0]", "[where_spend_atlantis_stone_1]"]);
