namespace KRV;

partial class PrivacyPolicy
{
    /// <summary>The player's privacy choices, as the ads kit needs them.</summary>
    public sealed record CMP_Status
    {
        /// <summary>True when the choices are not known.</summary>
        public bool error { get; init; }

        public bool gdpr_apply { get; init; }
        public bool gdpr_concented { get; init; }
        public bool gdpr_should_concent { get; init; }
        public int current_concent_version { get; init; }
        public bool cppa_apply { get; init; }
        public bool cppa_optout { get; init; }
    }
}
