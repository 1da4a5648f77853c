using Minigames.Scripts;
using MiniGames.Api.Models;

namespace CardKingGame;

/// <summary>The saved state of the card game.</summary>
public sealed class GameBoardModel
{
    public List<CardModel> CardsOnBoard { get; set; } = [];

    /// <summary>Free turns used on this board.</summary>
    public int CountBuyFlip { get; set; }

    /// <summary>The new boards that the player can still deal.</summary>
    public StoredChances Resets { get; set; } = new();
    public int CountResetBoardLeft => Resets.Left;

    /// <summary>True until the first shuffle. Until then all cards are face up.</summary>
    public bool IsFirstOpen { get; set; } = true;

    /// <summary>Prizes that are paid but not shown to the player yet.</summary>
    public List<ResourceModel> RewardsToShow { get; set; } = [];
}
