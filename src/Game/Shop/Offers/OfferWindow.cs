namespace Qel.Vo;

/// <summary>Shows an offer and sells it.</summary>
public sealed partial class OfferWindow : Window
{
    /// <summary>Whether a template was made for it.</summary>
    internal static bool IsThere => Store.Has<OfferWindow>("Shop/OfferWindow");
}
