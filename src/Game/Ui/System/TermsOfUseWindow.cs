using KRV;

namespace Qel.Vo;

/// <summary>Asks the player to accept the terms of use.</summary>
[Window("Ui/TermsOfUseWindow", WindowType.Popup, 0)]
public sealed partial class TermsOfUseWindow : Window
{
    public sealed record TermsOfUseWindowArg(Action OnConfirmed, bool IsGDRP, bool IsTermsUpdated) : IWindowArgs;

    protected override void OnCreated()
    {
        var told = (TermsOfUseWindowArg)Arguments!;
        _title.Content = told.IsTermsUpdated ? PrivacyPolicyLocalization.TermOfUseUpdatedTitle : PrivacyPolicyLocalization.TermOfUseTitle;
        _text.Content = string.Format(CultureInfo.InvariantCulture, told.IsGDRP ? PrivacyPolicyLocalization.TermOfUseGdrpText : PrivacyPolicyLocalization.TermOfUseText,
            ApplicationWrapper.TermsOfUseLink, ApplicationWrapper.PrivacyPolicyLink, ApplicationWrapper.PartnersListLink);
        _accept.Content = PrivacyPolicyLocalization.AcceptLabel;
        _acceptButton.Click += Accept;
    }

    void Accept()
    {
        PrivacyPolicy.Confirm();
        ((TermsOfUseWindowArg)Arguments!).OnConfirmed();
        UIManager.Instance.Hide<TermsOfUseWindow>();
    }
}
