namespace Qel.Vo;

public static class MinigameHelper
{
    public static string ToGameName(MinigameType type) => type switch
    {
        MinigameType.CardKing => "card_king",
        MinigameType.WheelOfFortune => "wheel_of_fortune",
        MinigameType.LuckyDice => "lucky_dice",
        MinigameType.Garden => "garden",
        _ => throw new ArgumentOutOfRangeException(nameof(type)),
    };
}
