using MiniGames.UI;
using Qel.Vo;

namespace Minigames.Games.lucky_dice.Scripts;

/// <summary>Asks before a new ladder, since the current prizes are lost.</summary>
[Window("Ui/DiceLadderResetPopup", WindowType.Popup, 0)]
public sealed class ResetRewardsPopup() : MinigameQuestion(Art.icon_dice, "reset_rewards", "progress_lost_text", "ok_btn", "cancel_button", loses: true);
