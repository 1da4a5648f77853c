namespace MiniGames.Api.Models;

public enum CurrencyType : short
{
    None,

    /// <summary>The player's crystals; the only one that minigames are paid with.</summary>
    Hard,
    Soft,
}
