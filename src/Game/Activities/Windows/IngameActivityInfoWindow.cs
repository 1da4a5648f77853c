using Qel.Vo.UI;

namespace Qel.Vo;

/// <summary>Explains how a trip works, in three pictures.</summary>
[Window("Ui/IngameActivityInfoWindow", WindowType.Window, 0)]
public sealed class IngameActivityInfoWindow() : IngameActivityInfoWindowBase("win_trip_help")
{
    protected override (Sprite First, Sprite Second, Sprite Third) Pictures(IngameActivityWindowInfo trip) => (trip.PlayEventSprite, trip.EarnRewardSprite, trip.OpenNewZoneSprite);

    protected internal override Standstill Stops => Standstill.Gameplay;
}
