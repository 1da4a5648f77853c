namespace Qel.Vo;

/// <summary>Tells the player once that battery saving has been switched on or off.</summary>
[Window("Ui/BatterySavePopup", WindowType.Popup, 0)]
public sealed class BatterySavePopup : Window
{
    public BatterySavePopup() => Build(Question(Label("[win_battery_title]", 36), Picture(Art.owl_2), 0xE6DBFF, [Line("[win_battery_text]").Aligned(Left)],
        LeafButton("[win_battery_button]").With(new CloseButton())));

    protected internal override Standstill Stops => Standstill.Time;
}
