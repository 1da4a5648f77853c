namespace Qel.Vo;

/// <summary>Something new stands in the camp, and the player tries it.</summary>
public sealed class OnboardingThing<T>(ContextTutors lesson, int words, Action<T> use) : OnboardingTutorial(lesson) where T : Component
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Opened<GameSceneUI>(),
        Together(LookAtThing(Scene.First<T>), Press(Scene.First<T>, Use), SayBeside(words)),
    ];

    void Use()
    {
        var thing = Scene.First<T>();
        _tutorialController.NextStep();
        if (thing != null) use(thing);
    }
}
