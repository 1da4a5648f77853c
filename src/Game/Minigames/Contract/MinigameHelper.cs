using MiniGames.Api;

namespace Qel.Vo;

public static class MinigameHelper
{
    public static string ToGameName(MinigameType type) => type switch
    {
        MinigameType.CardKing => MinigameIdentificators.CardKing,
        MinigameType.WheelOfFortune => MinigameIdentificators.WheelOfFortune,
        MinigameType.LuckyDice => MinigameIdentificators.LuckyDice,
        MinigameType.Garden => MinigameIdentificators.Garden,
        _ => throw new ArgumentException("minigameType name not found"),
    };

    public static MinigameType GetMinigameType(string? id) => id switch
    {
        MinigameIdentificators.CardKing => MinigameType.CardKing,
        MinigameIdentificators.WheelOfFortune => MinigameType.WheelOfFortune,
        MinigameIdentificators.LuckyDice => MinigameType.LuckyDice,
        MinigameIdentificators.Garden => MinigameType.Garden,
        _ => throw new ArgumentException($"{id} type not found"),
    };
}
