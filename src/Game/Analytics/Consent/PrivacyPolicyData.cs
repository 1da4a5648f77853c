using System.Text.Json.Serialization;

namespace KRV;

/// <summary>The player's consent and the answers of the consent service. The names are those in the file, so they must not change.</summary>
sealed class PrivacyPolicyData
{
    const int TermsOfFirstFiles = 1;

    [JsonPropertyName("install_sent"), JsonRequired] public bool IsInstallSent { get; set; }
    [JsonPropertyName("gdpr"), JsonRequired] public bool IsGDPR { get; set; }
    [JsonPropertyName("confirmed"), JsonRequired] public bool IsConfirmed { get; set; }
    [JsonPropertyName("terms_version")] public int TermsVersion { get; set; } = TermsOfFirstFiles;

    /// <summary>The version that was accepted before.</summary>
    [JsonPropertyName("prev_terms_version")] public int PrevTermsVersion { get; set; } = TermsOfFirstFiles;

    [JsonPropertyName("last_session_time"), JsonRequired] public long LastSessionTimestamp { get; set; }
    [JsonPropertyName("advertising_id"), JsonRequired] public string? AdvertisingId { get; set; }
    [JsonPropertyName("limit_tracking"), JsonRequired] public bool IsLimitAdTrackingEnabled { get; set; }
    [JsonPropertyName("country"), JsonRequired] public string Country { get; set; } = "";
    [JsonPropertyName("uuid"), JsonRequired] public string Uuid { get; set; } = $"{Guid.NewGuid()}";

    /// <summary>Sessions that were not sent to the service yet.</summary>
    [JsonPropertyName("events"), JsonRequired] public List<PendingEvent> Events { get; set; } = [];

    [JsonPropertyName("isOptOut"), JsonRequired] public bool IsOptOut { get; set; }
    [JsonPropertyName("showPrivacySettingsButton")] public bool ShowPrivacySettingsButton { get; set; }
    [JsonPropertyName("cmp_gdpr_apply")] public bool CmpGdprApply { get; set; }

    /// <summary>Null until the service has answered.</summary>
    [JsonPropertyName("cmp_gdpr_consented"), JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)] public bool? CmpGdprConsented { get; set; }

    [JsonPropertyName("cmp_cppa_apply")] public bool CmpCppaApply { get; set; }

    [JsonIgnore] public bool IsTermsVersionUpdated => TermsVersion != PrevTermsVersion;

    static string FilePath => Path.Combine(ApplicationWrapper.DataPath, "kpp.txt");

    internal static PrivacyPolicyData Load()
    {
        if (WholeFile.ReadJson<PrivacyPolicyData>(FilePath) is { } known) return known;
        var begun = new PrivacyPolicyData { TermsVersion = PrivacyPolicy.CurrentTerms, PrevTermsVersion = PrivacyPolicy.CurrentTerms };
        begun.Save();
        return begun;
    }

    internal void Save()
    {
        try { WholeFile.WriteJson(FilePath, this); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Error(new RethrowException(e, $"What the player has agreed to is not saved: {e.Message}")); }
    }

    internal void Accept()
    {
        (IsConfirmed, PrevTermsVersion) = (true, TermsVersion);
        Save();
    }

    /// <summary>With a new version, the player has to accept the terms again.</summary>
    internal void SetTermsVersion(int? version)
    {
        if (version is not { } newest || newest == TermsVersion) return;
        Log.Info($"[KRV PP DATA] Terms version update from '{TermsVersion}' to '{newest}'");
        (IsConfirmed, PrevTermsVersion, TermsVersion) = (false, TermsVersion, newest);
    }

    internal sealed record PendingEvent([property: JsonPropertyName("id")] string Id);
}
