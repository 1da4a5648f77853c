namespace Qel.Vo;

partial class QuestGettingWindow
{
    readonly UIListPool<QuestPreviewItem> _questPreviewItemsPool;
    readonly UIListPool<QuestTimerItem> _questTimerItemsPool;
    readonly Text _titleText = Label("", 36);
    readonly ButtonWidget _buttonHide = Piece(new ButtonWidget(), [new UIRaycastHandler().Fill()]).Fill();

    public QuestGettingWindow()
    {
        SceneObject title = Row(0, [Ribbon(_titleText)]).Height(84), previews = Row(24, []).Height(224), tap = Label("[win_quest_tap]").With(new TextFadePulseAnimation()).Height(40);
        title.Get<Stack>().Align = previews.Get<Stack>().Align = Centre;
        _questPreviewItemsPool = new(() => new QuestPreviewItem(), previews);
        _questTimerItemsPool = new(() => new QuestTimerItem(), previews);
        var shade = Shade();
        Build(Layers([shade, Fitted(8, Column(40, [title, previews, tap]).Size(940, 430)), _buttonHide])
            .With(new QuestGettingWindowAnimation { _darkBG = shade, _previewsRoot = previews, _title = title, _tapText = tap }));
    }
}
