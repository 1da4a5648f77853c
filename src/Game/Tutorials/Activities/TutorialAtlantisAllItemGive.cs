namespace Qel.Vo;

/// <summary>Said while the boat is about to leave.</summary>
public sealed class TutorialAtlantisAllItemGive : Tutorial
{
    public override TutorialFlag TutorialFlag => TutorialFlag.CanShowOverUi;

    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Say(48)];
}
