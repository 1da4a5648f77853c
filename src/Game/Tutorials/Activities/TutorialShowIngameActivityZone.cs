namespace Qel.Vo;

/// <summary>Some land of the camp opens only for what a trip brings home.</summary>
public sealed class TutorialShowIngameActivityZone(IngameActivityType trip, int words) : FieldTutorial
{
    public override bool IsTimely => FindSign(trip) != null;

    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Opened<GameSceneUI>(), Present(() => FindSign(trip), Say(words))];

    /// <summary>Nothing as long as such land is out of reach, or has all it wants.</summary>
    internal static Component? FindSign(IngameActivityType trip) =>
        Scene.All<UnlockAreaContainer>().Find(sign => sign is { IsVisible: true, IsNeedActor: true } && ZoneAutoclaimRewardModule.GetIngameActivityByTotem(sign.TargetActor) == trip)?.NextSign;
}
