using MiniGames.UI;
using Qel.Vo;

namespace CardKingGame;

/// <summary>Asks before a new deal, since pairs not found yet are lost.</summary>
[Window("Ui/TwinCardsResetPopup", WindowType.Popup, 0)]
public sealed class ResetPopup() : MinigameQuestion(Art.icon_cards, "reset_btn", "reset_popup_text", "confirm_btn", "cancel_btn", loses: true);
