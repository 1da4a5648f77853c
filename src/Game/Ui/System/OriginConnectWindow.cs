namespace Qel.Vo;

/// <summary>Offers to sign in. New players can also start without an account.</summary>
[Window("Ui/OriginConnectWindow", WindowType.Popup, 0)]
public sealed partial class OriginConnectWindow : Window
{
    public sealed record OriginConnectWindowArg(bool AsCloudSettings, Action OnFbButtonAction, Action OnGuestButtonAction) : IWindowArgs;

    public OriginConnectWindowArg CurArguments => (OriginConnectWindowArg)Arguments!;

    public override void UpdateWindow()
    {
        var key = CurArguments.AsCloudSettings ? "cloud_settings" : "connect_facebook";
        (_windowTitle.Content, _windowHeader.Content) = (Localization.Translate($"[{key}_title]"), Localization.Translate($"[{key}_header]"));
        _guestButton.Object.Active = !CurArguments.AsCloudSettings;
    }

    protected override void OnCreated()
    {
        _facebookButton.Click += () => Answer(CurArguments.OnFbButtonAction);
        _guestButton.Click += () => Answer(CurArguments.OnGuestButtonAction);
    }

    static void Answer(Action answer)
    {
        answer();
        UIManager.Instance.Hide();
    }
}
