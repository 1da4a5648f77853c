namespace KRV;

partial class PrivacyPolicy
{
    /// <summary>What the makers of films must know before they show one.</summary>
    public sealed record CMP_Status
    {
        /// <summary>Nobody knows.</summary>
        public bool error { get; init; }

        public bool gdpr_apply { get; init; }
        public bool gdpr_concented { get; init; }
        public bool gdpr_should_concent { get; init; }
        public int current_concent_version { get; init; }
        public bool cppa_apply { get; init; }
        public bool cppa_optout { get; init; }
    }
}
