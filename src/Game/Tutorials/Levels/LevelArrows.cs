namespace Qel.Vo;

/// <summary>Labelled arrows at some things, for the whole level.</summary>
public sealed class LevelArrows(int level, params (ActorStaticType Type, string Label)[] things) : LevelTutorial(level, TutorialType.Context)
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Together([.. things.Select(thing => Point(Unmarked(() => Things(thing.Type)), thing.Label)), Heard<OnLevelCompleteEvent>()]),
    ];
}
