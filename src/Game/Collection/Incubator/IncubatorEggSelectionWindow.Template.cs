namespace Qel.Vo.UI;

partial class IncubatorEggSelectionWindow
{
    readonly UIListPool<IncubatorEggSelectionWindowCard> _cardsPool = new(() => new IncubatorEggSelectionWindowCard(), Row(Gap, []));
    readonly Scroll _scrollRect;
    internal readonly ButtonWidget _selectButton = MainButton("[win_hatchery_select]");
    readonly ButtonWidget _infoButton = RoundButton(Art.icon_info);

    public IncubatorEggSelectionWindow()
    {
        _scrollRect = Scroll(_cardsPool.Parent.Fill(21, 10, 21, 0)).Fill(-21, 0, -21, 0);
        Build(Popup("[incubator_egg_selection_window_title]", 790, 440, [
            Layers([_scrollRect]).Height(224),
            Layers([_selectButton.At(Centre).Size(320, 78), _infoButton.At(Right)]).Height(78),
        ]));
    }
}
