namespace Qel.Vo.UI;

partial class UnlockBigBubbleWindow
{
    readonly Text _costText = Label("6", 36), _timerText = Heading("02:14"), _mainText = Note("").Aligned(Left);
    readonly ActorUI _actorUI = new ActorUI().Size(84, 84);
    readonly ButtonWidget _buyButton;

    public UnlockBigBubbleWindow()
    {
        _buyButton = MainButton("[win_bubble_button]", MainPrice(Art.icon_crystal, _costText));
        Build(Popup("[win_bubble_title]", 600, 416, [
            Row(20, [
                Portrait(0xCDEFFB, [_actorUI.At(Centre), Icon(Art.bubble_big, 150).At(Centre)]).Size(186, 190),
                Column(16, [_mainText, Column(2, [Note("[win_bubble_timer]").Aligned(Left), _timerText.Aligned(Left)])]).Grow(),
            ]).Height(190),
            Alone(_buyButton.Size(374, 80).With(new FirstLook())),
        ]));
    }
}
