namespace Qel.Vo.UI;

[Window("Ui/DailyTradeInfoWindow", WindowType.Popup, 0)]
public sealed class DailyTradeInfoWindow : Window
{
    public DailyTradeInfoWindow() => Build(Popup("[win_trader_info_title]", 600, 364, [
        Portrait(0xFFE3B8, [Row(12, [Icon(Art.plant_4, 104), Icon(Art.ui_grow, 44), Icon(Art.trader_bag_1, 104)])]).Height(150),
        Note("[win_trader_info_text]").Grow(),
    ]));
}
