namespace Qel.Vo;

/// <summary>Says once that the game now saves power, or no longer does.</summary>
[Window("Ui/BatterySavePopup", WindowType.Popup, 0)]
public sealed class BatterySavePopup : Window
{
    public BatterySavePopup() => Build(Popup("[win_battery_title]", 560, 330, [
        Line("[win_battery_text]").Grow(),
        Row(0, [LeafButton("[win_battery_button]").Size(240, 66).With(new CloseButton())]).Height(66),
    ]));

    public override void UpdateWindow() => TimeController.PauseTime();

    protected override void OnDisabled() => TimeController.ResumeTime();
}
