namespace Qel.Vo.UI.QuestReward;

sealed class QuestExperienceRewardFactory : IQuestRewardFactory
{
    public void GenerateReward(QuestsFactory factory, QuestBase quest, List<QuestRewardItem> questRewardsList)
    {
        if (quest.Experience != 0) questRewardsList.Add(factory.CreateQuestRewardItem<QuestRewardExpItem>(quest));
    }
}
