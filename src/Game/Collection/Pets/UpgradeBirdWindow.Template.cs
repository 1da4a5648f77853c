namespace Qel.Vo.UI;

partial class UpgradeBirdWindow
{
    readonly BirdCard _leftCard = new(), _rightCard = new();
    readonly Text _askForUpgradeText = Line(""), _switchText = Label("", 32);
    internal readonly ButtonWidget _switchButton;

    public UpgradeBirdWindow()
    {
        _switchButton = LeafButton([_switchText]);
        Build(Popup("[win_birds_merge_title]", 602, 520, [
            Row(20, [_leftCard, Icon(Art.ui_grow, 70), _rightCard]).Height(238),
            _askForUpgradeText.Height(48),
            Layers([_switchButton.At(Centre).Size(304, 78)]).Height(78),
        ]));
    }
}
