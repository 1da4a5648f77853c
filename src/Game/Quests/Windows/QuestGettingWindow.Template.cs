namespace Qel.Vo;

partial class QuestGettingWindow
{
    readonly UIListPool<QuestPreviewItem> _questPreviewItemsPool;
    readonly UIListPool<QuestTimerItem> _questTimerItemsPool;
    readonly Text _titleText = Label("", 36), _goalText = Label("");
    readonly GoOnButton _buttonHide = Piece(new GoOnButton(), [new UIRaycastHandler().Fill()]).Fill();

    public QuestGettingWindow()
    {
        SceneObject title = Row(0, [Ribbon(_titleText)]).Height(84), previews = Row(24, []).Height(224);
        SceneObject words = Column(12, [_goalText.Height(40), Label("[win_quest_tap]").With(new TextFadePulseAnimation()).Height(40)]).Height(92);
        title.Get<Stack>().Align = previews.Get<Stack>().Align = Centre;
        _questPreviewItemsPool = new(() => new QuestPreviewItem(), previews);
        _questTimerItemsPool = new(() => new QuestTimerItem(), previews);
        var shade = Shade();
        Build(Layers([shade, Fitted(8, Column(32, [title, previews, words]).Size(940, 464)), _buttonHide])
            .With(new QuestGettingWindowAnimation { _darkBG = shade, _previewsRoot = previews, _title = title, _words = words }));
    }
}
