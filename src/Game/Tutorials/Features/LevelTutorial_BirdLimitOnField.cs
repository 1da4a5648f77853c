namespace Qel.Vo;

/// <summary>Where birds wait while the field is full, and how one more gets out.</summary>
public sealed class LevelTutorial_BirdLimitOnField : FieldTutorial
{
    // Whoever waited may have found room meanwhile.
    public override bool IsTimely => House() != null;

    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Do(() => PlayerProfile.Instance.TutorialModel.AnimalFieldLimitData.TryShowTutorial()), Together(Use(House), SayBeside(14))];

    ActorBirdhouse? House() => Actors.StaticActors.OfType<ActorBirdhouse>().FirstOrDefault(house => house.IsHaveWaitAnimals);
}
