namespace Qel.Vo.UI;

partial class MenuWindow
{
    const float Low = 346, High = 426;

    readonly Text _title = Label("", 36), _energyLabel = Label("5");
    readonly ButtonWidget _exitButton = Button("[win_menu_leave]"), _resetButton;
    readonly SceneObject _panel;
    readonly MenuState _levelState, _campState;

    public MenuWindow()
    {
        var resume = Alone(LeafButton("[win_restart_cancel]").Size(372, 72).With(new CloseButton()));
        _resetButton = Button([Label("[win_menu_restart]").Grow(), Price(Art.icon_energy, _energyLabel)]);
        var (restart, exit) = (Alone(_resetButton.Size(372, 66)), Alone(_exitButton.Size(372, 66)));
        var animation = new PopupAnimation();
        Build(Popup(_title, 480, High, [resume, restart, exit, Row(0, [Even(14, [new SwitchSound(), new SwitchMusic()]).Size(372, 60)]).Height(60)], animation));
        _panel = animation._root;
        _levelState = new() { _objectsToEnable = [restart], _backgroundHeight = High };
        _campState = new() { _objectsToDisable = [restart], _backgroundHeight = Low };
    }

    internal void SetHeight(float height) => SetPaperHeight(_panel, height);
}
