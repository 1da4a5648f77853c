namespace Qel.Vo.UI;

/// <summary>Explains hatcheries.</summary>
[Window("Ui/IncubatorWindowInfo", WindowType.Popup, 0)]
public sealed class IncubatorWindowInfo : Window
{
    public IncubatorWindowInfo() => Build(Popup("[win_hatchery_info_title]", 600, 400, [
        Portrait(0xFFDDE6, [Row(16, [Icon(Art.egg, 96), Icon(Art.ui_grow, 50), Icon(Art.chicken_1, 104)])]).Height(150),
        Note("[win_hatchery_info_text]").Grow(),
    ]));
}
