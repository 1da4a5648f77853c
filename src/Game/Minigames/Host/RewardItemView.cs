using MiniGames.Api.Models;
using Qel.Vo;

namespace Minigames.Scripts.UI;

/// <summary>A prize with its count.</summary>
public sealed class RewardItemView : Component
{
    internal RewardItemView(ResourceModel reward)
    {
        Reward = reward;
        Build(Layers([
            Framed(Art.ui_slot_gold, 24).Fill(12),
            reward.GetIcon() is { } icon ? Icon(icon, 130).At(Centre) : null,
            reward.Count > 1 ? Label($"×{reward.Count}", 28).At(Bottom, 44, 22).Size(90, 40) : null,
        ]).Size(190, 190));
    }

    public ResourceModel Reward { get; }
}
