namespace Qel.Vo;

/// <summary>Where experience comes from, and what the next level brings.</summary>
[Window("Ui/ExperienceInformationWindow", WindowType.Window, 0)]
public sealed partial class ExperienceInformationWindow : Window
{
    public override void UpdateWindow() => TimeController.IsGameplayPaused = true;

    // However it went away.
    protected override void OnDisabled() => TimeController.IsGameplayPaused = false;
}
