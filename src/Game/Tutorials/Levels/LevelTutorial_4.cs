using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>A bird has found the first water.</summary>
public sealed class LevelTutorial_4() : LevelTutorial(4)
{
    public override bool IsSkippable => true;

    // Whoever has watered the land at home knows what drops are for.
    public override IReadOnlyList<TutorialStepBase> GetSteps() => OnboardingController.IsLearned(ContextTutors.OnboardingZone2) ? [] :
    [
        Until(() => Drop() != null),
        Opened<GameSceneUI>(),
        If(() => Drop() != null, Together(Use(Drop), TellBeside(10))),
    ];

    ActorStatic? Drop() => Things(water_1).FirstOrDefault();
}
