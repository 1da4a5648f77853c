namespace MiniGames.Api;

public static class MinigameIdentificators
{
    /// <summary>What all minigames share; never scheduled.</summary>
    public const string Base = "base";

    public const string LuckyDice = "lucky_dice", CardKing = "card_king", WheelOfFortune = "wheel_of_fortune", Garden = "garden";

    public static readonly IReadOnlyList<string> AllIdentificators = [Base, LuckyDice, CardKing, WheelOfFortune, Garden];
}
