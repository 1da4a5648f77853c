namespace MiniGames.Api.Models;

public enum CurrencyType : short
{
    None,

    /// <summary>The player's crystals, the only currency that minigames cost.</summary>
    Hard,
    Soft,
}
