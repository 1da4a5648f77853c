namespace Qel.Vo.UI;

/// <summary>The buttons of the menu for one kind of place.</summary>
sealed class MenuState
{
    internal SceneObject[] _objectsToEnable = [], _objectsToDisable = [];
    internal float _backgroundHeight;
    MenuWindow _menuWindow = null!;

    internal void Init(MenuWindow menuWindow) => _menuWindow = menuWindow;

    internal void SetState(bool state)
    {
        foreach (var part in _objectsToEnable) part.Active = state;
        foreach (var part in _objectsToDisable) part.Active = !state;
        if (state) _menuWindow.SetHeight(_backgroundHeight);
    }
}
