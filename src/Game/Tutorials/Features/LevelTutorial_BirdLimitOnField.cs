namespace Qel.Vo;

/// <summary>Where birds wait while the field is full.</summary>
public sealed class LevelTutorial_BirdLimitOnField : FieldTutorial
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Opened<GameSceneUI>(), Present(House, Say(14))];

    ActorBirdhouse? House() => Actors.StaticActors.OfType<ActorBirdhouse>().FirstOrDefault(house => house.IsHaveWaitAnimals);
}
