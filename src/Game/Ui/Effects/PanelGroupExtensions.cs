namespace Game.Client.Utils.Extensions;

public static class PanelGroupExtensions
{
    /// <summary>Shows or hides the group, together with its touches.</summary>
    public static void SetActive(this CanvasGroup panelGroup, bool isActive) =>
        (panelGroup.Alpha, panelGroup.Interactable, panelGroup.BlocksTouches) = (isActive ? 1 : 0, isActive, isActive);
}
