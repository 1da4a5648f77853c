namespace Qel.Vo.Cheats;

public sealed class CheatButtonPopup : CheatButton
{
    CheatPopupBase? _cheatPopup;

    /// <summary>Sets the popup that the button opens above the list. It is destroyed with the button.</summary>
    public CheatButton SetPopup(CheatPopupBase popup)
    {
        _cheatPopup = popup;
        CheatsWindow.Hold(popup);
        return SetButtonCallback(() => popup.Object.Active = true, false);
    }

    public override void Dispose()
    {
        _cheatPopup?.Dispose();
        base.Dispose();
    }
}
