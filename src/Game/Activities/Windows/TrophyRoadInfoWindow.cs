using Qel.Vo.UI;

namespace Qel.Vo;

/// <summary>Explains how to win the prizes of a trip.</summary>
[Window("Ui/TrophyRoadInfoWindow", WindowType.Popup, 0)]
public sealed class TrophyRoadInfoWindow() : IngameActivityInfoWindowBase("win_road_help")
{
    protected override (Sprite First, Sprite Second, Sprite Third) Pictures(IngameActivityWindowInfo trip) => (trip.TrophyRoadPlayEventSprite, trip.TrophyRoadEarnRewardSprite, trip.TrophyRoadOpenNewZoneSprite);
}
