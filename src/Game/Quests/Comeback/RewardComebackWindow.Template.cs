namespace Qel.Vo.UI;

partial class RewardComebackWindow
{
    readonly UIListPool<RewardComebackPreviewItem> _rewardComebackPreviewItemsPool = new(() => new RewardComebackPreviewItem(), Row(24, []));

    public RewardComebackWindow()
    {
        var stage = new Stage(Art.goose_4, Art.duck_4) { PanelWidth = 960 };
        SceneObject title, text, tap, previews = _rewardComebackPreviewItemsPool;
        // A press anywhere closes the window.
        Build(Piece(new GoOnButton(), [
            stage,
            title = Row(0, [Ribbon(Label("[win_comeback_title]", 36))]).At(Top, 0, 84).Size(560, 84),
            previews.At(Centre, 0, 14).Size(1000, 290),
            text = Label("[win_comeback_text]").At(Top, 0, 186),
            tap = Label("[win_comeback_tap]").With(new TextFadePulseAnimation()).At(Bottom, 0, 44),
        ]).Fill().With(new CloseButton(), new RewardComebackWindowAnimation { _stage = stage, _previewsRoot = previews, _title = title, _tapText = tap, _animatedStaticItems = [text] }));
    }
}
