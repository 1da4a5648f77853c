namespace Qel.Vo.UI.RewardAnimation;

/// <summary>The bar round the field that shows the player's experience.</summary>
public class ExperienceAnimationTarget : ResourceAnimationTarget
{
    internal ExperienceAnimationTarget(XPRadialBar bar) : base(ResourceType.CampExp, bar.Icon) { }
}
