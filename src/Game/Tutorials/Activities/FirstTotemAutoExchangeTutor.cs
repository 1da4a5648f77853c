namespace Qel.Vo;

/// <summary>Some land has got what it wanted from a trip.</summary>
public sealed class FirstTotemAutoExchangeTutor : FieldTutorial
{
    UnlockAreaContainer? _targetContainer;

    public void SetTargetButton(UnlockAreaContainer container) => _targetContainer = container;

    // The land may have been opened meanwhile.
    public override bool IsTimely => _targetContainer.IsAlive() && _targetContainer.IsVisible;

    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Present(() => _targetContainer.IsAlive() ? _targetContainer.NextSign : null, Say(19)),
        Do(() => _targetContainer!.Object.Get<UnlockAreaHudTarget>()?.ShowArrow()),
    ];
}
