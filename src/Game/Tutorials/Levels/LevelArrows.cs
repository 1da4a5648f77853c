namespace Qel.Vo;

/// <summary>Arrows at some things, with a word for what to do there, as long as the level lasts.</summary>
public sealed class LevelArrows(int level, params (ActorStaticType Type, string Label)[] things) : LevelTutorial(level, TutorialType.Context)
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Together([.. things.Select(thing => Point(Unmarked(() => Things(thing.Type)), thing.Label)), Heard<OnLevelCompleteEvent>()]),
    ];
}
