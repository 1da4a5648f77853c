using MiniGames.Api.Models;

namespace CardKingGame;

/// <summary>One card of a board; two of them hold the same prize.</summary>
public sealed class CardModel
{
    public ResourceModel Reward { get; set; } = new();

    /// <summary>True when the card was turned before, so turning it again is free.</summary>
    public bool IsFree { get; set; }

    /// <summary>True when the pair was found and its prize given.</summary>
    public bool IsRewardReceived { get; set; }
}
