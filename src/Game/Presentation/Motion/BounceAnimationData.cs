namespace Qel.Vo;

/// <summary>The steps of a bounce, each with width, height and seconds.</summary>
public sealed class BounceAnimationData(params (double Width, double Height, double Seconds)[] steps)
{
    public IReadOnlyList<BounceTransition> Transitions { get; } =
        [.. steps.Select(step => new BounceTransition(new((float)step.Width, (float)step.Height), (float)step.Seconds))];
}
