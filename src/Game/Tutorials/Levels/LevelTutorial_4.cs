using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>Shows how to use the first drop of water that a bird has collected.</summary>
public sealed class LevelTutorial_4() : LevelTutorial(4)
{
    public override bool IsSkippable => true;

    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Until(() => Drop() != null),
        Opened<GameSceneUI>(),
        If(() => Drop() != null, Together(Use(Drop), TellBeside(10))),
    ];

    ActorStatic? Drop() => Things(water_1).FirstOrDefault();
}
