namespace Qel.Vo;

/// <summary>A lesson that is only talk.</summary>
public sealed class TutorialSimpleDialog(int level, int group) : Tutorial
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Say(group, level)];
}
