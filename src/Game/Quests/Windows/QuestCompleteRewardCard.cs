namespace Qel.Vo;

public sealed partial class QuestCompleteRewardCard : Component
{
    public void Configurate(QuestRewardItem questRewardItem) { }
}
