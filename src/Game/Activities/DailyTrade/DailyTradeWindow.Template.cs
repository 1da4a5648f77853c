namespace Qel.Vo.UI;

partial class DailyTradeWindow
{
    internal readonly DailyTradeWindowCard _giveItem = new(0xFFDDE6);
    readonly DailyTradeWindowCard _getItem = new(0xFFE3B8);
    readonly Slider _progressBar = Bar(Art.ui_fill_leaf).Height(36);
    readonly CardGlow _progressBarGlow = new();
    readonly Text _progressBarText = Label("1 / 3"), _timerText = Note("").Aligned(Left), _giveText = Label("", 36);
    readonly SceneObject _timerObject, _checkIcon = Icon(Art.ui_check, 38);
    internal readonly ButtonWidget _giveButton, _claimButton = MainButton("[win_trader_claim]");
    readonly ButtonWidget _grayButton = IdleButton("[win_trader_give]"), _infoButton = RoundButton(Art.icon_info);
    readonly DailyTradeExtraRewardPanel _extraRewardPanel = new();

    public DailyTradeWindow()
    {
        _giveButton = LeafButton([_giveText.Grow()]).Height(78);
        _timerObject = Row(8, [Icon(Art.icon_clock, 36), _timerText.Grow()]);
        var animation = new DailyTradeWindowAnimation { _character = Picture(Art.badger).At(BottomLeft, -8, 6).Size(272, 294) };
        animation._textBubble = Layers([
            Piece(new Picture { Sprite = Art.ui_bubble, Slice = 40 }).Fill(),
            Name("[win_trader_speech]", 18).Fill(20, 12, 20, 20),
            BubbleTip(46, 18),
        ]).At(TopLeft, 0, 172).Size(262, 112);
        var panel = animation._root = Panel(Label("[win_trader_title]", 36), 900, 568, [
            Sides(Note("[win_trader_give_label]"), null, Note("[win_trader_get_label]"), 20),
            Sides(_giveItem, Icon(Art.ui_grow, 66), _getItem, 196),
            Sides(
                Column(6, [Layers([_progressBar.Fill(), _progressBarText.Fill(0, 0, 0, 4)]).Height(36).With(_progressBarGlow), Layers([_timerObject, _checkIcon.At(Centre)]).Height(38)]),
                _infoButton,
                Layers([_giveButton.Fill(), _grayButton.Fill(), _claimButton.Fill()]), 80),
            _extraRewardPanel.Height(98),
        ]).With(animation._panelGroup);
        Build(Layers([
            animation._darkBG = Shade(),
            Fitted(8, Layers([Layers([panel]).At(Right).Size(916, 608), animation._character, animation._textBubble]).Size(1206, 608)),
        ]).With(animation));
    }

    static SceneObject Sides(IPart left, IPart? middle, IPart right, float height) =>
        Row(0, [left.Object.Size(330, height), Layers([middle?.Object.At(Centre)]).Grow(), right.Object.Size(330, height)]).Height(height);
}
