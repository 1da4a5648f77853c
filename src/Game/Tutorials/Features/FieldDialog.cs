namespace Qel.Vo;

/// <summary>A few words about something on the field, as long as it is there.</summary>
public sealed class FieldDialog(int group, Func<Component?> thing, Func<bool>? isTimely = null) : FieldTutorial
{
    public override bool IsTimely => thing() != null && isTimely?.Invoke() != false;

    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Opened<GameSceneUI>(), Present(thing, Say(group))];
}
