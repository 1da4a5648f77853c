namespace MiniGames.Api;

public static class MinigameIdentificators
{
    /// <summary>The texts and sounds that all minigames share. Not a game of its own.</summary>
    public const string Base = "base";

    public const string LuckyDice = "lucky_dice", CardKing = "card_king", WheelOfFortune = "wheel_of_fortune", Garden = "garden";

    public static readonly IReadOnlyList<string> AllIdentificators = [Base, LuckyDice, CardKing, WheelOfFortune, Garden];
}
