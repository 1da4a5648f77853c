namespace Qel.Vo.UI;

/// <summary>Offers crystals for an ad. Hidden for new players.</summary>
public sealed partial class AdStoreItemCard : StoreItemCard
{
    public void Setup() => Object.Active = AdModel.IsAdConditionComplete;
}
