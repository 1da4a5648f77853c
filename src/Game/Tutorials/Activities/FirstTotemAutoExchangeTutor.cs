namespace Qel.Vo;

/// <summary>Some land has got what it wanted from a trip.</summary>
public sealed class FirstTotemAutoExchangeTutor : FieldTutorial
{
    UnlockAreaContainer? _targetContainer;

    public void SetTargetButton(UnlockAreaContainer container) => _targetContainer = container;

    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Present(() => _targetContainer, Say(19)),
        Together(Point(Ready, "[ui_tap_tap_label]"), Until(() => !Ready().Any())),
    ];

    IEnumerable<Component> Ready() => _targetContainer is { IsAbleToUnlock: true, IsVisible: true } sign && sign.IsAlive() ? [sign.OpenSign] : [];
}
