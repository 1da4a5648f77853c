namespace Qel.Vo;

public sealed class ResourceWindowAtlantisCoinState() : ResourceWindowStateBase(ResourceType.AtlantisCoin, "[resource_info_title_atlantis_coins]",
    ["[how_to_get_atlantis_coins_0]", "[how_to_get_atlantis_coins_1]"],
    ["[where_spend_atlantis_coins_0]"]);
