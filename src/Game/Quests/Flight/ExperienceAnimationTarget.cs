namespace Qel.Vo.UI.RewardAnimation;

/// <summary>The experience bar of the HUD.</summary>
public class ExperienceAnimationTarget : ResourceAnimationTarget
{
    internal ExperienceAnimationTarget(XPRadialBar bar) : base(ResourceType.CampExp, bar.Icon) { }
}
