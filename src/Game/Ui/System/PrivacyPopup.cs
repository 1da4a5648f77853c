namespace Qel.Vo;

/// <summary>Tells the player where to find the information about privacy.</summary>
[Window("Ui/PrivacyPopup", WindowType.Popup, 0)]
public sealed class PrivacyPopup : Window
{
    public sealed record PrivacyPopupArg(Action OnConfigrmed) : IWindowArgs;

    readonly ButtonWidget _confirmedButton = LeafButton("[win_privacy_button]");

    public PrivacyPopup() => Build(Demand(Label("[win_privacy_title]", 36), Picture(Art.mossy), 0xD9F0B4, [Line("[win_privacy_text]").Aligned(Left)], _confirmedButton));

    protected override void OnCreated() => _confirmedButton.Click += () =>
    {
        (Arguments as PrivacyPopupArg)?.OnConfigrmed();
        UIManager.Instance.Hide();
    };
}
