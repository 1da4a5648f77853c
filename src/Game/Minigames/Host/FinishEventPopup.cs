using Qel.Vo;

namespace MiniGames.UI;

/// <summary>When a game's turn is over while it is on the screen.</summary>
[Window("Ui/FinishEventPopup", WindowType.Popup, 0)]
public sealed class FinishEventPopup() : MinigameQuestion(Art.icon_clock, "finish_label", "finish_event_popup", "confirm_btn");
