using Engine;
using Nuvi.Sketch;
using Qel.Utils;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.Data;
using Qel.Vo.UI;

namespace Gallery.Pages;

/// <summary>The map of trips, the packing, the prizes and the end of a trip.</summary>
sealed class Trips : WindowPage
{
    protected internal override IReadOnlyDictionary<string, Action> Shown { get; } = new Dictionary<string, Action>
    {
        ["map"] = () => UIManager.Instance.Show<TravelWindow>(new TravelWindowArguments(isTimerVisible: false)),
        ["ready"] = () => State(IngameActivityState.Ready),
        ["closed"] = () => State(IngameActivityState.Lock),
        ["pausing"] = () => State(IngameActivityState.Announcement),
        ["help"] = () => UIManager.Instance.Show<IngameActivityInfoWindow>(_isle),
        ["carvings"] = () => UIManager.Instance.Show<IngameActivitySpecialItemInfoWindow>(_isle),
        ["prizes"] = () => UIManager.Instance.Show<TrophyRoadInfoWindow>(_isle),
        ["waves"] = () => UIManager.Instance.Show<WaveInformationWindow>(),
        ["pack"] = () => UIManager.Instance.Show<IngameActivityTradeWindow>(new IngameActivityTradeWindowArgs(Trip)),
        ["road"] = () =>
        {
            Trip.StartActivity();
            PlayerProfile.Instance.ResourcesModel[ResourceType.MadagascarProgress] = 112;
            (Trip.TrophyPointsCount, Trip.TrophyPointsCountOnPrevious, Trip.TrophyRoadItem.TakeRewardFreeCount) = (112, 112, 2);
            UIManager.Instance.Show<TrophyRoadWindow>(new TrophyRoadWindowArgs(Trip));
        },
        ["ticket"] = () => UIManager.Instance.Show<TrophyRoadPremiumBuyWindow>(),
        ["end"] = () => UIManager.Instance.Show<IngameActivityEndWindow>(new IngameActivityEndWindowArgs(Trip, () => { })),
        ["feast"] = () =>
        {
            Trip.TrophyPointsCount = 450;
            UIManager.Instance.Show<IngameActivityEndWindow>(new IngameActivityEndWindowArgs(Trip, () => { }));
        },
    };

    static readonly IngameActivityInfoWindowArgs _isle = new(IngameActivityType.Madagascar);

    protected override int UsualLevel => 10000;

    static IngameActivityItem Trip => PlayerProfile.Instance.IngameActivityModel.CurrentIngameActivity!;

    static void State(IngameActivityState state)
    {
        Trip.EndTimestamp = TimeController.Timestamp + 200000;
        UIManager.Instance.Show<IngameActivityStateWindow>(new IngameActivityStateWindowArgs(Trip, state == IngameActivityState.Ready ? IngameActivityType.Madagascar : IngameActivityType.Atlantis, state, 190, 240));
    }

    protected internal override void Prepare(PlayerProfile player)
    {
        player.CampModel.BirdPointModel.BirdPoints = 190;
        // The page of all windows opens the camp, where no trip may be on offer yet.
        OfferTrip(UsualLevel).Forget();
    }
}
