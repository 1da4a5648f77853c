namespace Qel.Vo;

/// <summary>Says a few words about one thing on the field.</summary>
public sealed partial class ActorPresentationTutorial : Tutorial
{
    internal ActorStatic actorStatic = null!;
    internal int tutorialDialogId;
}
