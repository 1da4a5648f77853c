namespace Qel.Vo;

public sealed class SettingsButton : Component
{
    public void OpenSettings() => UIManager.Instance.Show<SettingsWindow>();

    protected override void OnCreated() => Object.Find<Button>()!.Click += OpenSettings;
}
