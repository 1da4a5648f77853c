using MiniGames.Api.Models;

namespace Minigames.Api;

/// <summary>Picks the prizes of a game out of its pool.</summary>
public delegate List<ResourceModel> RewardFilter(List<ResourceModel> unsorted, int minRewardCount);
