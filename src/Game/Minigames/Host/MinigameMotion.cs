namespace Minigames.Scripts;

/// <summary>Moves that several minigames share.</summary>
static class MinigameMotion
{
    /// <summary>Sparks fly off a place.</summary>
    internal static void Burst(this SceneObject on, Effect effect, Vector2 from = default)
    {
        var sparks = new Particles { Effect = effect }.At(Centre).Object;
        on.Add(sparks);
        sparks.Position = new(from, 0);
        sparks.Destroy(afterSeconds: 1);
    }

    /// <summary>Calls attention to something.</summary>
    internal static Sequence Spring(this IPart part, float delay = 0) =>
        new Sequence(part).Unscaled().Delay(delay).Append(part.ScaleTo(1.15f, .12f)).Append(part.ScaleTo(1, .25f).Ease(Ease.OutBack));
}
