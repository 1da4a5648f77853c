using MiniGames.UI;
using Qel.Vo;

namespace Minigames.Games.lucky_dice.Scripts;

/// <summary>The prizes on the ladder would be lost.</summary>
[Window("Ui/DiceLadderResetPopup", WindowType.Popup, 0)]
public sealed class ResetRewardsPopup() : MinigameQuestion(Art.icon_dice, "reset_rewards", "progress_lost_text", "ok_btn", "cancel_button", loses: true);
