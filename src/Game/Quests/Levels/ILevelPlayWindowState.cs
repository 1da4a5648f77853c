namespace Qel.Vo;

/// <summary>A part of the level start window that updates itself.</summary>
public interface ILevelPlayWindowState
{
    /// <summary>Sets the action for a press on one of its objects.</summary>
    void SetClickAction(Action<Enum, SceneObject> onClickAction);

    void UpdateState(int levelId);

    /// <summary>The objects that can be pressed.</summary>
    List<SceneObject> GetItemsRectTransforms();
}
