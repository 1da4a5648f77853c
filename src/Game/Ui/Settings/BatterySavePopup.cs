namespace Qel.Vo;

/// <summary>Says once that the game now saves power, or no longer does.</summary>
[Window("Ui/BatterySavePopup", WindowType.Popup, 0)]
public sealed class BatterySavePopup : Window
{
    public BatterySavePopup() => Build(Question(Label("[win_battery_title]", 36), Picture(Art.owl_2), 0xE6DBFF, [Line("[win_battery_text]").Aligned(Left)],
        LeafButton("[win_battery_button]").With(new CloseButton())));

    protected internal override Standstill Stops => Standstill.Time;
}
