namespace Qel.Vo;

partial class QuestButtonsContainer
{
    readonly TVButton _tvButton = new();

    internal QuestButtonsContainer() => Build(Column(26, [RoundButton(Art.icon_video).With(_tvButton).Hidden()]));
}
