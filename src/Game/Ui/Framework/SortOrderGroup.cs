namespace Qel.Vo.UI;

/// <summary>What lies over what on the screen; each canvas counts on from its group.</summary>
public enum SortOrderGroup
{
    UIBack = 200,
    UI = 300,
    UIFront = 400,
    Tutorial = 500,
    SceneLoading = 30000,
}
