namespace Game.Client.Utils.Extensions;

public static class PanelGroupExtensions
{
    /// <summary>Seen and pressed, or neither.</summary>
    public static void SetActive(this CanvasGroup panelGroup, bool isActive) =>
        (panelGroup.Alpha, panelGroup.Interactable, panelGroup.BlocksTouches) = (isActive ? 1 : 0, isActive, isActive);
}
