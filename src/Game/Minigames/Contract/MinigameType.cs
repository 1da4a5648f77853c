namespace Qel.Vo;

public enum MinigameType
{
    CardKing = 1,
    WheelOfFortune,
    LuckyDice,
    Garden,
}
