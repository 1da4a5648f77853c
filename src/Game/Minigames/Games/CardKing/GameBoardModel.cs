using MiniGames.Api.Models;
using Minigames.Scripts;

namespace CardKingGame;

/// <summary>How far the player has got with the cards. The whole of it is saved.</summary>
public sealed class GameBoardModel
{
    public List<CardModel> CardsOnBoard { get; set; } = [];

    /// <summary>Free turns that are used up on this board.</summary>
    public int CountBuyFlip { get; set; }

    /// <summary>New boards.</summary>
    public StoredChances Resets { get; set; } = new();
    public int CountResetBoardLeft => Resets.Left;

    /// <summary>All cards are seen until they are shuffled.</summary>
    public bool IsFirstOpen { get; set; } = true;

    /// <summary>Paid out, and not seen by the player yet.</summary>
    public List<ResourceModel> RewardsToShow { get; set; } = [];
}
