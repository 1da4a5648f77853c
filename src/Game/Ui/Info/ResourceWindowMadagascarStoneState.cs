namespace Qel.Vo;

public sealed class ResourceWindowMadagascarStoneState() : ResourceWindowStateBase(ResourceType.MadagascarStone, "[resource_info_title_madagascar_stone]",
    ["[how_to_get_madagascar_stone_0]", "[how_to_get_madagascar_stone_1]"],
    ["[where_spend_madagascar_stone_0]", "[where_spend_madagascar_stone_1]"]);
