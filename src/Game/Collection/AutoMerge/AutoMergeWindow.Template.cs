namespace Qel.Vo.UI;

partial class AutoMergeWindow
{
    const int Columns = 4;

    readonly UIListPool<AutoMergeWindowActorItem> _itemPool = new(() => new AutoMergeWindowActorItem(), Grid(Columns, 12, []));
    readonly Scroll _scrollRectTransform;
    readonly StateButtonWidget _simpleMergeTab = Tab(Art.icon_merge, "[win_auto_merge_three]"), _bonusMergeTab = Tab(Art.icon_merge_five, "[win_auto_merge_five]");
    readonly Text _currencyAmountEnable = Label("40", 36);
    readonly Picture _currencyImageEnable = Icon(Art.icon_coin, 42);
    readonly ButtonWidget _stateMergeButton, _idleMergeButton = IdleButton("[win_auto_merge_button]"), _infoButton = RoundButton(Art.icon_info);
    readonly SceneObject _emptyMergeSign;
    readonly FallbackTarget _trailerIcon = new();

    public AutoMergeWindow()
    {
        _stateMergeButton = MainButton("[win_auto_merge_button]", MainPrice(_currencyImageEnable, _currencyAmountEnable));
        // The list has room at its edges, since the check marks stick out of their cards.
        _scrollRectTransform = Scroll(_itemPool.Parent.Fill(21, 12, 21, 0)).Fill(-21, -12, -21, 0);
        _itemPool.Parent.Get<Grid>().Align = Top;
        _emptyMergeSign = Column(10, [Icon(Art.trailer, 190), Heading("[win_auto_merge_empty]")]).Hidden();
        Build(Popup("[win_auto_merge_title]", 940, 632, [
            Row(14, [_simpleMergeTab, _bonusMergeTab, Layers([]).Grow(), _infoButton]).Height(74),
            Layers([_scrollRectTransform, _emptyMergeSign]).Grow(),
            Row(20, [Icon(Art.trailer, 100).With(_trailerIcon), Note("[win_road_help_3]").Aligned(Left).Grow(), Layers([_stateMergeButton.Fill(), _idleMergeButton.Fill()]).Size(374, 78)]).Height(92),
        ]));
    }

    static StateButtonWidget Tab(Sprite icon, string name)
    {
        SceneObject open, closed;
        var button = Touch([
            closed = Framed(Art.ui_tab, 24).Fill(),
            open = Layers([Framed(Art.ui_tab_chosen, 24).Fill(), Piece(new Picture { Sprite = Art.ui_tab_tip }).Size(44, 26).At(Bottom, 0, -10)]),
            Row(10, [Icon(icon, 46), Line(name)]).Fill(12, 4, 12, 12),
        ]).Size(208, 74);
        var tab = new StateButtonWidget { _button = button, _enableState = closed, _disableState = open };
        button.With(tab);
        return tab;
    }
}
