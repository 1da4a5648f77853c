namespace Qel.Vo.UI.QuestReward;

sealed class QuestIngameActivityRewardFactory : IQuestRewardFactory
{
    public void GenerateReward(QuestsFactory factory, QuestBase quest, List<QuestRewardItem> questRewardsList)
    {
        if (quest.QuestConfig.Drop_ID != 0 && IngameActivityHelper.IsIngameActivityProcessResource(quest.Drop.ResourceDrop))
            questRewardsList.Add(factory.CreateQuestRewardItem<QuestRewardIngameActivity>(quest));
    }
}
