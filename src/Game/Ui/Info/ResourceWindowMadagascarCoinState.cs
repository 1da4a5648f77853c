namespace Qel.Vo;

public sealed class ResourceWindowMadagascarCoinState() : ResourceWindowStateBase(ResourceType.MadagascarCoin, "[resource_info_title_madagascar_coins]",
    ["[how_to_get_madagascar_coins_0]", "[how_to_get_madagascar_coins_1]"],
    ["[where_spend_madagascar_coins_0]"]);
