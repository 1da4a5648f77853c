using System.Text;
using System.Web;
using KRV;

namespace LocalServices.Cloud;

/// <summary>Answers for the consent service: the current terms, and whether a player has refused to be counted.</summary>
sealed class Consent(CloudFolder files)
{
    const string Uncounted = "uncounted";

    internal Task<HttpResponseMessage> Install(Request _) => CloudAnswers.Say(new { success = 1, gdpr = 0, country = "", terms_version = PrivacyPolicy.CurrentTerms });

    internal Task<HttpResponseMessage> Confirm(Request _) => CloudAnswers.Say(new { success = 1 });

    internal Task<HttpResponseMessage> Session(Request request) =>
        CloudAnswers.Say(new { success = 1, tracking_optout = OptOut(request), privacy_settings = 1, terms_version = PrivacyPolicy.CurrentTerms });

    internal Task<HttpResponseMessage> Status(Request request) =>
        CloudAnswers.Say(new { gdrp_apply = 0, gdrp_should_consent = 0, ccpa_apply = 0, ccpa_optout = OptOut(request), current_consent_ver = PrivacyPolicy.CurrentTerms });

    internal bool IsCounted(string player) => files.Change(Uncounted, (HashSet<string> players) => !players.Contains(player));

    internal void SetCounted(string player, bool isCounted) => files.Change(Uncounted, (HashSet<string> players) => isCounted ? players.Remove(player) : players.Add(player));

    int OptOut(Request request) => IsCounted(HttpUtility.ParseQueryString(Encoding.UTF8.GetString(request.Body))["user_id"] ?? "") ? 0 : 1;
}
