namespace Qel.Vo;

/// <summary>Shows a zone of the camp that opens only with a thing from a trip.</summary>
public sealed class TutorialShowIngameActivityZone(IngameActivityType trip, int words) : FieldTutorial
{
    public override bool IsTimely => FindSign(trip) != null;

    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Opened<GameSceneUI>(), Present(() => FindSign(trip), Say(words))];

    /// <summary>The sign of such a zone. Null when none can be reached yet, or none needs anything more.</summary>
    internal static Component? FindSign(IngameActivityType trip) =>
        Scene.All<UnlockAreaContainer>().Find(sign => sign is { IsVisible: true, IsNeedActor: true } && ZoneAutoclaimRewardModule.GetIngameActivityByTotem(sign.TargetActor) == trip)?.NextSign;
}
