namespace Qel.Vo;

/// <summary>Leads to more energy, once a player knows what it is.</summary>
public sealed class EnergyButton : Component
{
    protected override void OnCreated() => Object.Find<Button>()!.Click += () =>
    {
        if (!EnergyManager.IsOfUse) UIManager.Instance.Show<ComingSoonWindow>(new ComingSoonWindowArgs("[ui_wait_for_new_levels]"));
        else if (OnboardingController.IsEnergyRestoreAvailable) UIManager.Instance.Show<EnergyWindow>();
    };
}
