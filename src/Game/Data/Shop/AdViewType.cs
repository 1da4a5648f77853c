namespace Qel.Vo.Data;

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
