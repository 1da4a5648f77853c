using MiniGames.Api.Models;

namespace CardKingGame;

/// <summary>One card of a board; two of them hold the same prize.</summary>
public sealed class CardModel
{
    public ResourceModel Reward { get; set; } = new();

    /// <summary>Turned before, so turning it again costs nothing.</summary>
    public bool IsFree { get; set; }

    /// <summary>Its twin is found.</summary>
    public bool IsRewardReceived { get; set; }
}
