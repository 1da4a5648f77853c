namespace Qel.Vo;

/// <summary>The first ducks.</summary>
public sealed class LevelTutorial_3() : LevelTutorial(3)
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Until(() => Duck() != null),
        Opened<GameSceneUI>(),
        Present(Duck, Tell(3)),
    ];

    ActorDynamic? Duck() => Moving(ActorDynamicType.duck1).FirstOrDefault();
}
