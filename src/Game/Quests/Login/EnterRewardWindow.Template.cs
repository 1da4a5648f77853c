namespace Qel.Vo.UI;

partial class EnterRewardWindow
{
    const int SmallCards = 6;

    readonly EnterRewardCard[] _cards = [.. Enumerable.Range(0, SmallCards).Select(_ => new EnterRewardCard(180, 174, 0xFFE3B8)), new EnterRewardCard(218, 362, 0xE6DBFF)];
    readonly ButtonWidget _claimButton = MainButton("[win_login_gift_button]");

    public EnterRewardWindow()
    {
        var title = Label("[win_login_gift_title]", 36);
        var (stage, group) = (new Stage(Art.chicken_4, Art.duck_4) { PanelWidth = 880 }, new CanvasGroup());
        Build(Layers([
            stage,
            Fitted(8, Panel(title, 880, 570, [
                Row(14, [Grid(3, 14, [.. _cards.Take(SmallCards)]), _cards[^1]]).Height(362),
                Alone(_claimButton.Size(304, 78)),
            ], isClosable: false)).With(group),
        ]).With(new EnterRewardWindowAnimation { _stage = stage, _panel = group, _title = title.Object.Parent!, _cards = [.. _cards.Select(card => card.Object)] }));
    }
}
