namespace Qel.Vo.UI;

partial class IncubatorWindow
{
    readonly Text _title = Label("", 36);
    readonly ButtonWidget _infoButton = RoundButton(Art.icon_info);
    readonly IncubatorWindowStateSelect _selectState = new();
    readonly IncubatorWindowStateProcessing _processingState = new();

    public IncubatorWindow() => Build(Popup(_title, 660, 526, [
        Layers([_selectState, _processingState, _infoButton.At(TopRight, 14, 14)]).Grow(),
    ]));
}
