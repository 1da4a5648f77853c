using Qel.Vo.UI;

namespace Qel.Vo;

[Window("Ui/WaveInformationWindow", WindowType.Window, 0)]
public sealed class WaveInformationWindow : Window
{
    readonly ButtonWidget _closeButton = MainButton("[win_waves_button]");

    public WaveInformationWindow() => Build(Popup("[win_waves_title]", 600, 436, [
        Portrait(0xA9E4F6, [Row(12, [Icon(Art.icon_wave, 120), Icon(Art.ui_grow, 44), Icon(Art.coral_3, 104)])]).Height(150),
        Note("[win_waves_text]").Grow(),
        Alone(_closeButton.Size(300, 70)),
    ]));

    protected override void OnCreated() => _closeButton.Click += () =>
    {
        if (UIManager.Instance.GetTopWindow() == this) UIManager.Instance.Hide<WaveInformationWindow>();
    };
}
