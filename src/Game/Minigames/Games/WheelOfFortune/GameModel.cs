using Minigames.Scripts.ExtraRewards;
using MiniGames.Api.Models;

namespace WheelOfFortune;

/// <summary>The saved state of the wheel.</summary>
public sealed class GameModel
{
    public uint SpendSpins { get; set; }
    public uint TodayCountSpins { get; set; }
    public uint TodayFreeCountSpins { get; set; }
    public List<ExtraRewardModel> ExtraRewards { get; set; } = [];

    /// <summary>Prizes that are paid but not shown to the player yet.</summary>
    public List<ResourceModel> RewardsToShow { get; set; } = [];

    /// <summary>The prizes of the sectors, clockwise.</summary>
    public List<ResourceModel> RewardsItems { get; set; } = [];
}
