using Qel.Vo.UI;

namespace Qel.Vo;

/// <summary>Tells how a trip goes.</summary>
[Window("Ui/IngameActivityInfoWindow", WindowType.Window, 0)]
public sealed class IngameActivityInfoWindow() : IngameActivityInfoWindowBase("win_trip_help")
{
    protected override (Sprite First, Sprite Second, Sprite Third) Pictures(IngameActivityWindowInfo trip) => (trip.PlayEventSprite, trip.EarnRewardSprite, trip.OpenNewZoneSprite);

    protected internal override Standstill Stops => Standstill.Gameplay;
}
