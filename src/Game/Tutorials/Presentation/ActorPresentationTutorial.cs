namespace Qel.Vo;

/// <summary>A dialog about one thing on the field.</summary>
public sealed class ActorPresentationTutorial : Tutorial
{
    internal ActorStatic actorStatic = null!;
    internal int tutorialDialogId;
    [Inject] internal CameraBehaviour _cameraBehaviour = null!;

    // False when the thing is gone, for instance after a merge.
    public override bool IsTimely => actorStatic.IsAlive();

    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Do(() => _cameraBehaviour.FocusAtPosition(actorStatic.WorldPosition, .5f, 0)),
        Together(Light(() => actorStatic), Say(tutorialDialogId)),
    ];
}
