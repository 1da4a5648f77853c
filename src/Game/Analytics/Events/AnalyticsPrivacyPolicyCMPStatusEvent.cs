/*
 * Reports the GDPR and CCPA flags and the consent version from the status that the caller passes.
 * It is targeted at Adjust, so Facebook is not among its services.
 */
namespace Qel.Vo;

/// <summary>The player's privacy choices.</summary>
public sealed class AnalyticsPrivacyPolicyCMPStatusEvent(PrivacyPolicy.CMP_Status status) : AnalyticEventBase("cmp_status", AnalyticModule.Adjust)
{
    public override Dictionary<string, object> GetParams() => base.GetParams()
        .With("gdpr_apply", status.gdpr_apply).With("gdrp_should_consent", status.gdpr_should_concent).With("gdpr_consented", status.gdpr_concented)
        .With("current_consent_ver", status.current_concent_version).With("ccpa_apply", status.cppa_apply).With("ccpa_optout", status.cppa_optout);
}
