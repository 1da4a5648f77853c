namespace Qel.Vo.UI;

/// <summary>The drawing order of the canvases on the screen. Each canvas adds its offset to the value of its group.</summary>
public enum SortOrderGroup
{
    UIBack = 200,
    UI = 300,
    UIFront = 400,
    Tutorial = 500,
    SceneLoading = 30000,
}
