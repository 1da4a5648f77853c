namespace Qel.Vo;

/// <summary>The pictures that explain a trip.</summary>
public sealed class IngameActivityWindowInfo
{
    public enum IngameActivitySpriteType
    {
        StateWindow = 0,
        TradeWindow = 1,
    }

    internal Dictionary<IngameActivitySpriteType, Sprite> _ingameActivityWindowSprites = [];

    public Sprite PlayEventSprite, EarnRewardSprite, OpenNewZoneSprite;
    public Sprite TrophyRoadPlayEventSprite, TrophyRoadEarnRewardSprite, TrophyRoadOpenNewZoneSprite;
    public Sprite SpecialPlayEventSprite, SpecialEarnRewardSprite, SpecialOpenNewZoneSprite;

    internal Sprite View => GetIngameActivitySprite(IngameActivitySpriteType.StateWindow);
    internal Sprite Vehicle => GetIngameActivitySprite(IngameActivitySpriteType.TradeWindow);

    public Sprite GetIngameActivitySprite(IngameActivitySpriteType ingameActivitySpriteType) => _ingameActivityWindowSprites[ingameActivitySpriteType];
}
