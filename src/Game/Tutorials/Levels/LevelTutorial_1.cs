namespace Qel.Vo;

/// <summary>Explains the goal of a level, and merging.</summary>
public sealed class LevelTutorial_1() : LevelTutorial(1)
{
    const float SecondsToFind = 2;

    static readonly Cell _from = new(-2, 4), _to = new(-1, 4), _near = new(0, 4), _far = new(1, 4);

    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Together(Light(Goal), PointAtGoal(), Tell(4)),
        Together(PointAtGoal(), Pause(SecondsToFind)),
        Counted("start_level_tutorial_1"),
        If(() => Stands(ActorStaticType.Plant_1, _from, _near, _far), Together(Drag(_from, _to), Spawned(ActorStaticType.Plant_2))),
    ];
}
