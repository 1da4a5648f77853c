namespace Qel.Vo;

/// <summary>Explains that birds wait in their house while the field is full, and how to let one more out.</summary>
public sealed class LevelTutorial_BirdLimitOnField : FieldTutorial
{
    // False when the waiting birds have found room meanwhile.
    public override bool IsTimely => House() != null;

    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Do(() => PlayerProfile.Instance.TutorialModel.AnimalFieldLimitData.TryShowTutorial()), Together(Use(House), SayBeside(14))];

    ActorBirdhouse? House() => Actors.StaticActors.OfType<ActorBirdhouse>().FirstOrDefault(house => house.IsHaveWaitAnimals);
}
