namespace Qel.Vo;

/// <summary>Shows an offer and sells it.</summary>
public sealed partial class OfferWindow : Window;
