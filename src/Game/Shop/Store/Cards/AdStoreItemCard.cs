namespace Qel.Vo.UI;

/// <summary>Some crystals for a short film, for those who know the game a little.</summary>
public sealed partial class AdStoreItemCard : StoreItemCard
{
    public void Setup() => Object.Active = AdModel.IsAdConditionComplete;
}
