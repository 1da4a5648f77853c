namespace Qel.Vo;

partial class AnimalPowerWindow
{
    const float Low = 312, High = 430;

    readonly Text _titleText = Label("", 36), _countText = Label("12/20"), _progressText = Line("0/1"), _nameText = Line("").Aligned(Left), _levelText = Note("").Aligned(Left), _sourceText = Note("").Aligned(Left);
    readonly Slider _slider = Bar(Art.ui_fill_leaf);
    readonly ActorUI _actorUi = new ActorUI().Size(70, 70);
    readonly ButtonWidget _mergeButton = Button("[win_points_merge]"), _mapButton = Button("[hud_travel]"), _giveButton = LeafButton("[win_points_give]"), _shopButton = Button("[win_points_shop]");
    readonly SceneObject _actorPart, _panel;

    public AnimalPowerWindow()
    {
        _actorPart = Box([
            Row(16, [_actorUi, Column(2, [_sourceText, _nameText, _levelText]).Grow(), _progressText, _giveButton.Size(120, 56)]).Fill(18, 10, 18, 14),
        ]).Height(104);
        var animation = new PopupAnimation();
        Build(Popup(_titleText, 580, High, [
            Row(16, [Icon(Art.icon_bird_points, 76), _slider.Holding([_countText.Fill()]).Height(42).Grow()]).Height(84),
            _actorPart,
            Even(14, [_mergeButton.Height(64), _shopButton.Height(64), _mapButton.Height(64)]).Height(64),
        ], animation));
        _panel = animation._root;
    }
}
