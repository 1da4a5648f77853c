using System.Web;
using KRV;
using LocalServices.Analytics;
using LocalServices.Cloud;
using LocalServices.Windows;
using Qel.Vo;
using Qel.Vo.Configs;

namespace LocalServices.Device;

/// <summary>Replaces the functions of a phone, and shows the makers' pages without a network.</summary>
public sealed class ThisComputer(string cloud, CountedEvents events) : IDevice
{
    readonly Consent _consent = new(new(cloud));

    /// <summary>Computers have no advertising id.</summary>
    public string AdvertisingId => NativeUtilities.ADV_EMPTY_BY_REASON;

    public bool IsAdTrackingLimited => false;

    public bool CheckServices(bool showResolveDialog) => true;

    public async Task<bool> ShowPage(Uri address)
    {
        ArgumentNullException.ThrowIfNull(address);
        switch (address.GetLeftPart(UriPartial.Path))
        {
            case ApplicationWrapper.TermsOfUseLink: await ShowMessage(PrivacyPolicyLocalization.TermOfUseLabel, PrivacyPolicyLocalization.TermsOfUsePage); return true;
            case ApplicationWrapper.PrivacyPolicyLink: await ShowMessage(PrivacyPolicyLocalization.PrivacyPolicyLabel, PrivacyPolicyLocalization.PrivacyPolicyPage); return true;
            case ApplicationWrapper.PartnersListLink: await ShowMessage(PrivacyPolicyLocalization.PartnersLabel, PrivacyPolicyLocalization.PartnersPage); return true;
            case ApplicationWrapper.PrivacySettingsLink: await ShowChoices(HttpUtility.ParseQueryString(address.Query)["user_id"] ?? ""); return true;
            // Does nothing, since there is no app store.
            case var page when page == GeneralConfigStorage.ApplicationStoreLink: return true;
            default: return false;
        }
    }

    public Task ShowMessage(string title, string text) => ServiceWindow.Ask<bool>(answer => new TextPage(title, text, null, answer));

    // Also deletes the events noted so far when the player no longer wants to be counted.
    async Task ShowChoices(string player)
    {
        var notes = new Choice(PrivacyPolicyLocalization.CountingLabel, _consent.IsCounted(player));
        await ServiceWindow.Ask<bool>(answer => new TextPage(PrivacyPolicyLocalization.PrivacyPolicyCaliforniaLabel, PrivacyPolicyLocalization.PrivacySettingsPage, notes, answer));
        _consent.SetCounted(player, notes.IsOn);
        if (!notes.IsOn) events.Forget();
    }
}
