namespace Qel.Vo;

// Binds the services that only the camp and the trips have.
partial class GameplayInstaller
{
    static void BindHome(Container container)
    {
        container.Add(Single<IngameActivityManager>, atOnce: true);
        container.Add(Single<IngameActivityTradeManager>, atOnce: true);
        container.Add(Single<BonusResourceCalculator>);
        container.Add(Single<BirdhousesContainer>, atOnce: true);
        container.Add(Single<CampCloudsModule>);
        container.Add(Single<YourPetsManager>);
        container.Add(Single<YourPetsWindowCardController>);
        container.Add(Single<YourPetsWindowTabController>);
        container.Add(Single<ZoneAutoclaimRewardModule>);
        if (GameLevelManager.IsCamp())
        {
            container.Add(Single<BubbleAdController>);
            container.Add(Single<EnterRewardManager>, atOnce: true);
            container.Add(Single<DailyTradeActorManager>, atOnce: true);
        }
        if (GameLevelManager.GetCurrentIngameActivityItem() is { } trip) Bind(trip, trip.BirdPointModel, trip.ActorDiscoveringModel);
        else if (PlayerProfile.Instance.CampModel is { } camp) Bind(camp, camp.BirdPointModel, camp.ActorDiscoveringModel);

        void Bind(IExitTimeModel exit, BirdPointModel points, ActorDiscoveringModel discovered)
        {
            container.Add(exit);
            container.Add(points);
            container.Add(discovered);
        }
    }
}
