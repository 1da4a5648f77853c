/*
 * Builds the popup with its single button, whose click OnCreated connects to OpenCrystalShop.
 */
namespace Qel.Vo.UI;

partial class NotEnoughGemsWindow
{
    readonly ButtonWidget _okButton = LeafButton("[win_no_crystals_button]");

    public NotEnoughGemsWindow() => Build(Question(Label("[win_no_crystals_title]", 36), Picture(Art.icon_crystal), 0xE6DBFF, [Line("[win_no_crystals_text]").Aligned(Left)], _okButton));
}
