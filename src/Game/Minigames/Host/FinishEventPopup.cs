using Qel.Vo;

namespace MiniGames.UI;

/// <summary>Tells that the turn of a game has ended while it is on the screen.</summary>
[Window("Ui/FinishEventPopup", WindowType.Popup, 0)]
public sealed class FinishEventPopup() : MinigameQuestion(Art.icon_clock, "finish_label", "finish_event_popup", "confirm_btn");
