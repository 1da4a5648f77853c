using MiniGames.Api.Models;
using Minigames.Scripts.ExtraRewards;

namespace Minigames.Games.garden.Scripts;

/// <summary>How far the player has got in the garden. The whole of it is saved.</summary>
public sealed class PlayerData
{
    /// <summary>Rolls that can still be bought today.</summary>
    public int SpinsCount { get; set; }
    public int SilverDiceCount { get; set; }
    public int GoldenDiceCount { get; set; }

    public int CurrentPosition { get; set; }
    public bool IsMoveReversed { get; set; }

    /// <summary>How often the next prize counts: 1, 2 or 4.</summary>
    public int RewardCoefficient { get; set; } = 1;

    /// <summary>Prizes of the path so far; they open the chests.</summary>
    public uint ExtraRewardsCollected { get; set; }
    public List<ExtraRewardModel> ExtraRewards { get; set; } = [];

    /// <summary>What lies on the path.</summary>
    public List<ResourceModel> RewardsList { get; set; } = [];

    /// <summary>Paid out, and not seen by the player yet.</summary>
    public List<ResourceModel> RewardsToShow { get; set; } = [];
    public List<GardenMove> MovesToShow { get; set; } = [];
}
