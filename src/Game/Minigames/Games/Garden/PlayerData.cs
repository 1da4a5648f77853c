using Minigames.Scripts.ExtraRewards;
using MiniGames.Api.Models;

namespace Minigames.Games.garden.Scripts;

/// <summary>The saved state of the garden.</summary>
public sealed class PlayerData
{
    /// <summary>Dice that the player can still buy today.</summary>
    public int SpinsCount { get; set; }
    public int SilverDiceCount { get; set; }
    public int GoldenDiceCount { get; set; }

    public int CurrentPosition { get; set; }
    public bool IsMoveReversed { get; set; }

    /// <summary>The factor for the next prize: 1, 2 or 4.</summary>
    public int RewardCoefficient { get; set; } = 1;

    /// <summary>Prizes collected from tiles. They open the chests.</summary>
    public uint ExtraRewardsCollected { get; set; }
    public List<ExtraRewardModel> ExtraRewards { get; set; } = [];

    /// <summary>The prizes on the tiles.</summary>
    public List<ResourceModel> RewardsList { get; set; } = [];

    /// <summary>Prizes that are paid but not shown to the player yet.</summary>
    public List<ResourceModel> RewardsToShow { get; set; } = [];
    public List<GardenMove> MovesToShow { get; set; } = [];
}
