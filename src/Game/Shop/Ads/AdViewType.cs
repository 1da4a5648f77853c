namespace Qel.Vo;

public enum AdViewType
{
    AdButton,
    LevelRewardCard,
    CampShopCard,
    CampBubble,
    BirdhouseReward,
    Incubator,
    Offers,
}
