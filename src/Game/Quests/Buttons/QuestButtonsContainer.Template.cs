/*
 * Builds a column that at first holds only the hidden button driven by _tvButton.
 */
namespace Qel.Vo;

partial class QuestButtonsContainer
{
    readonly TVButton _tvButton = new();

    internal QuestButtonsContainer() => Build(Column(26, [Touch([Piece(new Picture { Sprite = Art.ui_round }).Fill(), Icon(Art.icon_mossy, 52).At(Centre, 0, -3)]).Size(70, 74).With(_tvButton).Hidden()]));
}
