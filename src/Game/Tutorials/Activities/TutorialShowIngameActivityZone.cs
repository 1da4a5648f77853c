namespace Qel.Vo;

/// <summary>Some land of the camp opens only for what a trip brings home.</summary>
public sealed class TutorialShowIngameActivityZone(IngameActivityType trip, int words) : FieldTutorial
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Opened<GameSceneUI>(), Present(Sign, Say(words))];

    UnlockAreaContainer? Sign() => Scene.All<UnlockAreaContainer>().Find(sign => sign.IsNeedActor && ZoneAutoclaimRewardModule.GetIngameActivityByTotem(sign.TargetActor) == trip);
}
