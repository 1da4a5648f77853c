namespace Qel.Vo;

public sealed class ResourceWindowStoneState() : ResourceWindowStateBase(ResourceType.Stone, "[resource_info_title_bricks]",
    ["[how_to_get_stone_0]", "[how_to_get_stone_1]", "[how_to_get_stone_2]"],
    ["[where_spend_stone_0]", "[where_spend_stone_1]"]);
