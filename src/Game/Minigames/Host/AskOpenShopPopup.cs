using Qel.Vo;

namespace MiniGames.UI;

/// <summary>Offers the crystal shop when there are too few crystals.</summary>
[Window("Ui/AskOpenShopPopup", WindowType.Popup, 0)]
public sealed class AskOpenShopPopup() : MinigameQuestion(Art.crystals_2, "nogems_label", "nogem_popup_text", "buy_btn", "cancel_btn");
