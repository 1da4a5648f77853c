namespace Qel.Vo;

partial class QuestCompleteWindow
{
    readonly QuestTargetUI _questTargetUI = new();
    readonly UIListPool<QuestCompleteRewardCard> _rewardCardsPool;
    readonly ButtonWidget _closeButton = MainButton("[win_quest_done_button]");

    public QuestCompleteWindow()
    {
        SceneObject cards = Row(14, []).Height(120), goal = Portrait(0xFFDDE6, [_questTargetUI.Fill(14)]).Size(200, 204), button = _closeButton.Size(304, 78);
        cards.Get<Stack>().Align = Centre;
        _rewardCardsPool = new(() => new QuestCompleteRewardCard(), cards);
        var (shade, group) = (Shade(), new CanvasGroup());
        var confetti = Confetti(290);
        var panel = Panel(Label("[win_quest_done_title]", 36), 520, 548, [Row(0, [goal]).Height(204), cards, Row(0, [button]).Height(78)], isClosable: false);
        Build(Layers([shade, .. confetti, Fitted(8, panel).With(group), new QuestWindowIngameActivityProgressAnimator()])
            .With(new QuestCompleteWindowAnimation { _darkBG = shade, _rootCanvasGroop = group, _animatedItems = [panel, goal, cards, button], _particles = confetti, _questTargetUi = _questTargetUI }));
    }
}
