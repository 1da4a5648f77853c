namespace Qel.Vo;

partial class DiscoveryWindowTab
{
    readonly ButtonWidget _button;
    readonly Picture _background = Framed(Art.ui_tab, 22).Fill(0, 0, 0, 12), _tip = Picture(Art.ui_tab_tip).Size(36, 20).At(Bottom, 0, 3);
    readonly NotificationCounter _notification = new();

    internal DiscoveryWindowTab(DiscoveryTabType type, string name, Sprite picture)
    {
        _tabType = type;
        Build(_button = Touch([
            _background,
            _tip,
            Icon(picture, 52).At(TopLeft, 12, 9),
            Line(name).Aligned(Left).Fill(68, 8, 14, 22),
            _notification.At(TopRight, -4, -8),
        ]));
    }
}
