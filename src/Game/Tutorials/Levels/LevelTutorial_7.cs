using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>Shows how to take eggs from a nest.</summary>
public sealed class LevelTutorial_7() : LevelTutorial(7)
{
    public override bool IsSkippable => true;

    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Tell(1),
        If(() => Nest() != null, Together(Use(Nest), TellBeside(3))),
    ];

    ActorStatic? Nest() => Things(Chicken_nest).FirstOrDefault();
}
