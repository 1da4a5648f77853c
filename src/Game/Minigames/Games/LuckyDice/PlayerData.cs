using MiniGames.Api.Models;
using Minigames.Scripts;

namespace Minigames.Games.lucky_dice.Scripts;

/// <summary>How far the player has got on the ladder. The whole of it is saved.</summary>
public sealed class PlayerData
{
    /// <summary>Free rolls that are left today.</summary>
    public int SpinsCount { get; set; }

    /// <summary>The step that the next win pays.</summary>
    public int CurrentPresentIndex { get; set; }

    /// <summary>The next roll goes on from a win, or was bought.</summary>
    public bool GameSuccessfulOrBought { get; set; }
    public GameStatus GameStatus { get; set; }
    public List<ResourceModel> RewardsList { get; set; } = [];

    /// <summary>New ladders.</summary>
    public StoredChances Resets { get; set; } = new();

    /// <summary>The lowest number that wins, and how many do.</summary>
    public int StartPosition { get; set; }
    public int PositionsAmount { get; set; }
    public int LeftDice { get; set; } = 4;
    public int RightDice { get; set; } = 3;

    public bool Wins(int number) => number >= StartPosition && number < StartPosition + PositionsAmount;
}
