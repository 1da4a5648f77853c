namespace Qel.Vo;

/// <summary>Hides the info strip while a lesson shows a dialog.</summary>
public sealed class BottomInfoPanelVisibility : Component
{
    internal CanvasGroup _canvasGroup = null!;
    internal OnboardingUIConditionBase? _onboardingCondition;

    protected override void OnCreated() => this.On<TutorDialogEvent>(e =>
        _canvasGroup.Alpha = !e.IsShowing && _onboardingCondition?.IsPerformed() != false ? 1 : 0);
}
