using Engine;
using KAdsKitSdk;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.UI;
using static Engine.Side;

namespace Gallery.Pages;

/// <summary>Advertisements: a press shows a rewarded video, with a banner at the edge. Another video comes after five seconds.</summary>
sealed class Films : PlacePage
{
    protected override async Task Play(SceneObject guide)
    {
        PlayerProfile.Instance.CampModel.BirdPointModel.MaxBirdPower = 200;
        var kit = KAdsNetwork.getInstance();
        kit.EnableAds(AdShowType.Everything);
        kit.SetBannerPosition(BannerPosition.Top, 90);
        kit.ShowBanner(Name, null);
        Scene.First<GameSceneUI>()!.Object.Add(new RewardedAdsButton().At(Centre).Object);
        await Wait.RealSeconds(5);
        if (kit.HasInterstitial(true, Name)) kit.ShowInterstitial(Name, null);
    }
}
