namespace Qel.Vo;

/// <summary>Shows something new in the camp, from which the player takes everything.</summary>
public abstract class OnboardingHoard(int words, string emptied, int? firstWords = null, string? seen = null) : OnboardingTutorial
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Opened<GameSceneUI>(),
        Counted(seen),
        .. firstWords is { } first ? (TutorialStepBase[])[Together(LookAtThing(Thing), Light(Thing), Say(first))] : [],
        Together(LookAtThing(Thing), Press(Thing, TakeNext), SayBeside(words)),
    ];

    protected abstract bool IsEmpty { get; }

    protected abstract Component? Thing();

    protected abstract void Take();

    void TakeNext()
    {
        Take();
        if (!IsEmpty) return;
        Count(emptied);
        _tutorialController.NextStep();
    }
}
