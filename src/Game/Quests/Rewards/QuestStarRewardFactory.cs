namespace Qel.Vo.UI.QuestReward;

sealed class QuestStarRewardFactory : IQuestRewardFactory
{
    public void GenerateReward(QuestsFactory factory, QuestBase quest, List<QuestRewardItem> questRewardsList)
    {
        if (quest.QuestConfig.Drop_ID != 0 && quest.Drop.GetStaticsDropCount().Count > 0)
            questRewardsList.Add(factory.CreateQuestRewardItem<QuestRewardStarItem>(quest));
    }
}
