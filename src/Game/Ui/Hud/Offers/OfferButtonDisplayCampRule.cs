namespace Qel.Vo;

/// <summary>Chooses the offers for the camp and trips. Threads with a priority come first.</summary>
public sealed class OfferButtonDisplayCampRule : OfferButtonDisplayRuleBase
{
    internal List<int> _threadPriority = [], _excludeThreads = [];

    public override List<OfferShopItem> GetOffersToShow(int offersCount) => !GameLevelManager.IsCampOrInGameActivity() ? [] : TruncateList(
        [.. ShopModel.FilterByGameActivity(GetUserOffers()).Where(offer => !_excludeThreads.Contains(offer.Config!.thread)).OrderBy(Priority)], offersCount);

    int Priority(OfferShopItem offer) => _threadPriority.IndexOf(offer.Config!.thread) is >= 0 and var place ? place : int.MaxValue;
}
