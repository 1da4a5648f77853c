/*
 * Reports an opened offer window under its own name, adding why it was shown and, while the offer
 * is active, its price and timing to what the base class tells.
 */
namespace Qel.Vo;

public sealed class AnalyticEventOpenedOfferWindow : AnalyticEventOpenedWindow
{
    readonly OfferWindowArg _args;

    /// <summary>
    /// The base constructor has already set "window_open", so the name is replaced here. The window
    /// must have its arguments by now, as they are read only once.
    /// </summary>
    public AnalyticEventOpenedOfferWindow(OfferWindow window) : base(window) => (_args, EventName) = ((OfferWindowArg)window.Arguments!, "window_offer_open");

    /// <summary>
    /// The first arm wins: a window that was not shown automatically is "manual" even if a resource
    /// cause is set.
    /// </summary>
    string ShowType => _args switch
    {
        { IsAutoShow: false } => "manual",
        { ResourceShowCause: ResourceType.Coin } => "lackofcoins",
        { ResourceShowCause: ResourceType.Stone } => "lackofstone",
        { ResourceShowCause: ResourceType.Crystal } => "lackofcrystal",
        { ResourceShowCause: ResourceType.Energy } => "lackofenergy",
        _ => "auto",
    };

    public override Dictionary<string, object> GetParams()
    {
        var told = base.GetParams().With("show_type", ShowType);
        // An offer that has ended meanwhile has no more details.
        return PlayerProfile.Instance.ShopModel.GetActiveOffer(_args.ShopItemId) is { Config: { } row } offer
            ? told.With("sku", row.StorePackage).With("price", row.DollarPrice).AddOffer(offer)
            : told;
    }
}
