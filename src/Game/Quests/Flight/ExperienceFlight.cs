namespace Qel.Vo;

/// <summary>Gives the player experience that flies to its bar.</summary>
static class ExperienceFlight
{
    /// <summary>Adds experience at once, and animates it from a point on the screen to the bar. The level-up screen waits for the flight. Null when the player gained nothing.</summary>
    internal static Sequence? AddExperienceAnimated(this ExperienceModel player, int amount, Vector2 screenPos, bool forceFake)
    {
        var builder = AnimationBuilder.Instance;
        var (start, flight) = (player.CurLevelExp, UIManager.Instance.UiFilter.HoldBack(builder?.NewAnimationSequence() ?? new(), typeof(LevelUpScreen)));
        if (!player.TryAddExperience(amount))
        {
            flight.Kill();
            return null;
        }
        if (builder == null) return flight;
        builder.ResetExpFakeBar(start);
        return flight.Append(builder.AnimateExperience(screenPos, forceFake));
    }
}
