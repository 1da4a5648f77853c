namespace Qel.Vo;

/// <summary>How a thing swells and settles: (width, height, seconds) one after another.</summary>
public sealed class BounceAnimationData(params (double Width, double Height, double Seconds)[] steps)
{
    public IReadOnlyList<BounceTransition> Transitions { get; } =
        [.. steps.Select(step => new BounceTransition(new((float)step.Width, (float)step.Height), (float)step.Seconds))];
}
