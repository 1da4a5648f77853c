namespace Qel.Vo;

/// <summary>A lesson that is only talk.</summary>
public sealed class TutorialSimpleDialog(int level, int group, Func<bool>? isTimely = null) : Tutorial
{
    public override bool IsTimely => isTimely?.Invoke() != false;

    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Say(group, level)];
}
