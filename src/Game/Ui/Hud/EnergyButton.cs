namespace Qel.Vo;

/// <summary>Opens the window for more energy, once the player has learned about energy.</summary>
public sealed class EnergyButton : Component
{
    const float Larger = 1.1f, SwellSeconds = .1f;

    protected override void OnCreated() => Object.Find<Button>()!.Click += () =>
    {
        if (!EnergyManager.IsOfUse) UIManager.Instance.Show<ComingSoonWindow>(new ComingSoonWindowArgs("[ui_wait_for_new_levels]"));
        else if (OnboardingController.IsEnergyRestoreAvailable) UIManager.Instance.Show<EnergyWindow>();
        else new Sequence(this).Append(Object.ScaleTo(Larger, SwellSeconds)).Append(Object.ScaleTo(1, SwellSeconds));
    };
}
