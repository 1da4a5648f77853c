using Qel.Vo;

namespace MiniGames.UI;

/// <summary>Asks before the first turn that costs crystals.</summary>
[Window("Ui/AskSpendCrystalsPopup", WindowType.Popup, 0)]
public sealed class AskSpendCrystalsPopup() : MinigameQuestion(Art.icon_crystal, "crystal_warning_popup_header", "crystal_warning_popup_message", "ok_btn", "cancel_btn");
