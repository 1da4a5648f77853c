using MiniGames.Api.Models;
using Minigames.Scripts.ExtraRewards;

namespace WheelOfFortune;

/// <summary>How far the player has got with the wheel. The whole of it is saved.</summary>
public sealed class GameModel
{
    public uint SpendSpins { get; set; }
    public uint TodayCountSpins { get; set; }
    public uint TodayFreeCountSpins { get; set; }
    public List<ExtraRewardModel> ExtraRewards { get; set; } = [];

    /// <summary>Paid out, and not seen by the player yet.</summary>
    public List<ResourceModel> RewardsToShow { get; set; } = [];

    /// <summary>What the wheel's sectors hold, clockwise.</summary>
    public List<ResourceModel> RewardsItems { get; set; } = [];
}
