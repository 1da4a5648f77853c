namespace Minigames.Scripts;

/// <summary>Moves that several minigames share.</summary>
static class MinigameMotion
{
    /// <summary>Calls attention to something.</summary>
    internal static Sequence Spring(this IPart part, float delay = 0) =>
        new Sequence(part).Unscaled().Delay(delay).Append(part.ScaleTo(1.15f, .12f)).Append(part.ScaleTo(1, .25f).Ease(Ease.OutBack));
}
