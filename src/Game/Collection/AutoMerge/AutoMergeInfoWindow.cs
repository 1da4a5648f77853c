namespace Qel.Vo.UI;

/// <summary>Explains how the trailer merges all equal things at once.</summary>
[Window("Ui/AutoMergeInfoWindow", WindowType.Popup, 0)]
public sealed class AutoMergeInfoWindow : Window
{
    public AutoMergeInfoWindow() => Build(Popup("[win_auto_merge_info_title]", 600, 400, [
        Portrait(0xD9F0B4, [Row(12, [Icon(Art.plant_2, 84), Icon(Art.plant_2, 84), Icon(Art.plant_2, 84), Icon(Art.ui_grow, 44), Icon(Art.plant_3, 104)])]).Height(150),
        Note("[win_auto_merge_info_text]").Grow(),
    ]));
}
