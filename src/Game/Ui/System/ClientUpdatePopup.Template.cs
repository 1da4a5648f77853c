namespace Qel.Vo;

partial class ClientUpdatePopup
{
    readonly ButtonWidget _updateButton = LeafButton("[win_update_button]");

    public ClientUpdatePopup() => Build(Demand(Label("[win_update_title]", 36), Picture(Art.wren), 0xD9F0B4, [Line("[win_update_text]").Aligned(Left)], _updateButton));
}
