namespace Qel.Vo;

public sealed class TutorialSimpleDialog(int level, int group, Func<bool>? isTimely = null) : Tutorial
{
    public override bool IsTimely => isTimely?.Invoke() != false;

    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Say(group, level)];
}
