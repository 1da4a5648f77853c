namespace Qel.Vo;

/// <summary>What to do about the first bug that drinks from the land.</summary>
public sealed class NibblerTutorial : FieldTutorial
{
    // Birds may have found it by themselves.
    public override bool IsTimely => Bug() != null;

    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Opened<GameSceneUI>(), Present(Bug, Say(71))];

    ActorBugEnemy? Bug() => Actors.DynamicActors.OfType<ActorBugEnemy>().FirstOrDefault();
}
