using Minigames.Scripts;
using MiniGames.Api.Models;

namespace Minigames.Games.lucky_dice.Scripts;

/// <summary>The saved state of the dice ladder.</summary>
public sealed class PlayerData
{
    /// <summary>Free rolls left today.</summary>
    public int SpinsCount { get; set; }

    /// <summary>The current step. A win gives its prize, or leads to the next step.</summary>
    public int CurrentPresentIndex { get; set; }

    /// <summary>True when the next roll is free, since the last one won.</summary>
    public bool GameSuccessfulOrBought { get; set; }
    public GameStatus GameStatus { get; set; }
    public List<ResourceModel> RewardsList { get; set; } = [];

    /// <summary>The new ladders that the player can still start.</summary>
    public StoredChances Resets { get; set; } = new();

    /// <summary>The lowest number that wins. PositionsAmount tells how many win from there on.</summary>
    public int StartPosition { get; set; }
    public int PositionsAmount { get; set; }
    public int LeftDice { get; set; } = 4;
    public int RightDice { get; set; } = 3;

    public bool Wins(int number) => number >= StartPosition && number < StartPosition + PositionsAmount;
}
