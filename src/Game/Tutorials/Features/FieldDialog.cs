namespace Qel.Vo;

/// <summary>A dialog about a thing on the field. Left out when the thing is gone.</summary>
public sealed class FieldDialog(int group, Func<Component?> thing, Func<bool>? isTimely = null) : FieldTutorial
{
    public override bool IsTimely => thing() != null && isTimely?.Invoke() != false;

    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Opened<GameSceneUI>(), Present(thing, Say(group))];
}
