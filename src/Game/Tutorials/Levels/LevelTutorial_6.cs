namespace Qel.Vo;

/// <summary>Explains the first level with a time limit, which starts after the dialog.</summary>
public sealed class LevelTutorial_6() : LevelTutorial(6)
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Together(Light(Scene.First<CountdownTimeItem>), Tell(10))];
}
