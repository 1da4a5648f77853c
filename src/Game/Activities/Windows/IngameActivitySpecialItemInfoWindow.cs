using Qel.Vo.UI;

namespace Qel.Vo;

/// <summary>Explains how to get the carving that a zone of the camp needs.</summary>
[Window("Ui/IngameActivitySpecialItemInfoWindow", WindowType.Window, 0)]
public sealed class IngameActivitySpecialItemInfoWindow() : IngameActivityInfoWindowBase("win_carving_help")
{
    protected override (Sprite First, Sprite Second, Sprite Third) Pictures(IngameActivityWindowInfo trip) => (trip.SpecialPlayEventSprite, trip.SpecialEarnRewardSprite, trip.SpecialOpenNewZoneSprite);

    protected internal override Standstill Stops => Standstill.Gameplay;
}
