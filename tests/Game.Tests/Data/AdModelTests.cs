using static Qel.Vo.Data.AdViewType;

namespace Game.Tests.Data;

public sealed class AdModelTests : PlayerTests
{
    const int Delta = 86400 / 7;

    static AdModel Ads => Player.AdModel;

    [Theory]
    [InlineData(1, 1 * Delta - 1, 6, 1)]
    [InlineData(1, 1 * Delta, 7, null)]
    [InlineData(7, 3.5 * Delta, 3, Delta / 2)]
    [InlineData(7, 90 * 86400, 7, null)]
    public void Watched_videos_come_back_over_the_day_however_long_the_player_was_away(int watched, double seconds, int then, int? untilNext)
    {
        Pass(1);
        for (var i = 0; i < watched; i++) Ads.WatchAd(i % 2 == 0 ? CampBubble : Incubator);
        Restart(seconds);
        Pass(0);

        Assert.Equal((then, 7), (Ads.GetCurrentCount(LevelRewardCard), Ads.GetMaxCount(LevelRewardCard)));
        if (untilNext is { } left) Assert.Equal(left, Ads.GetTimestampToRestore(LevelRewardCard));
        Assert.Equal((5, 3), (Ads.GetCurrentCount(AdButton), Ads.GetCurrentCount(Offers)));
    }

    [Fact]
    public void An_empty_stock_stays_empty_and_a_date_set_back_does_not_stop_the_refill()
    {
        Pass(1);
        for (var i = 0; i < 9; i++) Ads.WatchAd(Offers);
        Assert.Equal(0, Ads.GetCurrentCount(Offers));
        Pass(-400 * 86400);
        Pass(86400 / 3);
        Assert.Equal(1, Ads.GetCurrentCount(Offers));
    }

    [Fact]
    public void Videos_are_offered_from_enough_bird_points_on()
    {
        Player.CampModel.BirdPointModel.BirdPoints = 59;
        Assert.False(Ads.CanShowAd());
        Player.CampModel.BirdPointModel.BirdPoints = 60;
        Assert.True(Ads.CanShowAd(Offers));
        for (var i = 0; i < 3; i++) Ads.WatchAd(Offers);
        Assert.Equal((false, true), (Ads.CanShowAd(Offers), Ads.CanShowAd()));
        Assert.False(Ads.CanShowAd((AdViewType)99));
        Assert.Equal(["NullReference: Data for 99 not existing! "], Game.Errors);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Older_saves_have_fewer_stocks(int stocks)
    {
        Ads.WatchAd(AdButton);
        Set(Ads, "_adBlocks", stocks == 0 ? null : new List<AdPoolData> { Ads.GetPool(AdButton)!, Ads.GetPool(Incubator)! }[..stocks]);
        Restart();
        Assert.Equal((stocks == 0 ? 5 : 4, 7, 3), (Ads.GetCurrentCount(AdButton), Ads.GetCurrentCount(Incubator), Ads.GetCurrentCount(Offers)));
    }

    [Fact]
    public void The_single_stock_of_the_oldest_saves_becomes_the_first()
    {
        Set(Ads, "_curAdCount", 3);
        Set(Ads, "_lastRestoreTimestamp", TimeController.Timestamp);
        Restart(100);
        Assert.Equal((3, 86400 / 5 - 100), (Ads.GetCurrentCount(AdButton), Ads.GetTimestampToRestore(AdButton)));
        Ads.WatchAd(AdButton);
        Restart(100);
        Assert.Equal(2, Ads.GetCurrentCount(AdButton));
    }
}
