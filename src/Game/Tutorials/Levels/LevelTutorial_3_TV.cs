namespace Qel.Vo;

/// <summary>Shows where to read the goal again.</summary>
public sealed class LevelTutorial_3_TV() : LevelTutorial(3, TutorialType.TV)
{
    public override bool IsSkippable => true;

    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Together(Click(Goal), TellBeside(1))];
}
