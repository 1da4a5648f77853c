namespace Qel.Vo.UI;

partial class MenuWindow
{
    const float Low = 236, High = 322;

    readonly Text _energyLabel = Label("5");
    readonly ButtonWidget _exitButton = Button("[win_menu_leave]"), _resetButton;
    readonly MenuState _levelState, _campState;

    public MenuWindow()
    {
        var resume = Row(0, [LeafButton("[win_restart_cancel]").Size(372, 72).With(new CloseButton())]).Height(72);
        _resetButton = Button([Label("[win_menu_restart]").Grow(), Price(Art.icon_energy, _energyLabel)]);
        var (restart, exit) = (Row(0, [_resetButton.Size(372, 66)]).Height(66), Row(0, [_exitButton.Size(372, 66)]).Height(66));
        var animation = new PopupAnimation();
        Build(Popup(Label("[win_menu_title]", 36), 480, High + 62, [resume, restart, exit], animation));
        MainBG = animation._root;
        _levelState = new() { _objectsToEnable = [restart], _backgroundHeight = High + 102 };
        _campState = new() { _objectsToDisable = [restart], _backgroundHeight = Low + 102 };
    }

    internal SceneObject MainBG { get; }
}
