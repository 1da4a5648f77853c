namespace Qel.Vo.UI;

partial class ApproveResetWindow
{
    readonly Text _energyLabel = Label("5");
    readonly ButtonWidget _cancelButton = LeafButton("[win_restart_cancel]").With(new CloseButton()), _resetButton;

    public ApproveResetWindow() => Build(Popup("[win_restart_title]", 600, 346, [
        Row(20, [Portrait(0xD9F0B4, [Icon(Art.icon_level, 112).At(Centre)]).Size(144, 148), Note("[win_restart_text]").Aligned(Left).Grow()]).Height(148),
        Even(14, [_resetButton = Button([Label("[win_restart_button]").Grow(), Price(Art.icon_energy, _energyLabel)]).Height(66), _cancelButton.Height(66)]),
    ]));
}
