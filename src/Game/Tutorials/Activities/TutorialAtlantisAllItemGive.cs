namespace Qel.Vo;

/// <summary>A farewell before the boat leaves for the reef.</summary>
public sealed class TutorialAtlantisAllItemGive : Tutorial
{
    public override TutorialFlag TutorialFlag => TutorialFlag.CanShowOverUi;

    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Say(48)];
}
