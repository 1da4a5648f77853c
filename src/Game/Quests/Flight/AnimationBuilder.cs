namespace Qel.Vo.UI.RewardAnimation;

/// <summary>Builds the flights of rewards to their counters.</summary>
public sealed partial class AnimationBuilder : SceneLookupSingleton<AnimationBuilder>
{
    public Sequence NewAnimationSequence() => new();

    public void ResetExpFakeBar(int startExp) { }

    public Tween? AnimateExperience(Vector2 startScreenPosition, bool forseUseDuplication) => default;
}
