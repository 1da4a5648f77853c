namespace Qel.Vo;

/// <summary>A part of the level start that fills itself.</summary>
public interface ILevelPlayWindowState
{
    /// <summary>What to do when a thing in it is pressed.</summary>
    void SetClickAction(Action<Enum, SceneObject> onClickAction);

    void UpdateState(int levelId);

    /// <summary>The things in it that can be pressed.</summary>
    List<SceneObject> GetItemsRectTransforms();
}
