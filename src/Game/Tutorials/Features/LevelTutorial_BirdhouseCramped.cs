namespace Qel.Vo;

/// <summary>Explains that too many birds share a birdhouse.</summary>
public sealed class LevelTutorial_BirdhouseCramped : FieldTutorial
{
    public override bool IsTimely => House() != null;

    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Present(House, Say(6))];

    ActorBirdhouse? House() => Actors.StaticActors.OfType<ActorBirdhouse>().FirstOrDefault(house => house.IsCramped);
}
