namespace Qel.Vo.Cheats;

public sealed class CheatButtonPopup : CheatButton
{
    CheatPopupBase? _cheatPopup;

    /// <summary>It lies over the list, and goes with its button.</summary>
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
