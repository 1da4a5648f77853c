namespace Qel.Vo;

public sealed class ResourceWindowCoinState() : ResourceWindowStateBase(ResourceType.Coin, "[resource_info_title_coins]",
    ["[how_to_get_coins_0]", "[how_to_get_coins_1]", "[how_to_get_coins_2]"],
    ["[where_spend_coins_0]", "[where_spend_coins_1]"]);
