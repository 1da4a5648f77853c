namespace Qel.Vo;

/// <summary>The first level with a clock, which waits for the end of the talk.</summary>
public sealed class LevelTutorial_6() : LevelTutorial(6)
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Together(Light(Scene.First<CountdownTimeItem>), Tell(10))];
}
