namespace Qel.Vo;

/// <summary>Tells the player that the last birdhouse cannot be sold.</summary>
[Window("Ui/LastBirdhouseSellWindow", WindowType.Popup, 0)]
public sealed class LastBirdhouseSellWindow : Window
{
    public LastBirdhouseSellWindow() => Build(Popup("[win_last_house_title]", 560, 420, [
        Portrait(0xFFDDB8, [Icon(Art.birdhouse_1, 130).At(Centre)]).Height(160),
        Note("[win_last_house_text]").Grow(),
        Alone(LeafButton("[win_last_house_button]").Size(260, 66).With(new CloseButton())),
    ]));
}
