namespace Qel.Vo;

/// <summary>Says a few words about one thing on the field.</summary>
public sealed class ActorPresentationTutorial : Tutorial
{
    internal ActorStatic actorStatic = null!;
    internal int tutorialDialogId;
    [Inject] internal CameraBehaviour _cameraBehaviour = null!;

    // It may have been merged meanwhile.
    public override bool IsTimely => actorStatic.IsAlive();

    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Do(() => _cameraBehaviour.FocusAtPosition(actorStatic.WorldPosition, .5f, 0)),
        Together(Light(() => actorStatic), Say(tutorialDialogId)),
    ];
}
