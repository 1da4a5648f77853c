namespace Minigames.Scripts;

/// <summary>Animations that several minigames share.</summary>
static class MinigameMotion
{
    /// <summary>Lets sparks fly from a place for a second.</summary>
    internal static void Burst(this SceneObject on, Effect effect, Vector2 from = default)
    {
        var sparks = new Particles { Effect = effect }.At(Centre).Object;
        on.Add(sparks);
        sparks.Position = new(from, 0);
        sparks.Destroy(afterSeconds: 1);
    }
}
