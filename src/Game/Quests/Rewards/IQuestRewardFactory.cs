namespace Qel.Vo.UI.QuestReward;

/// <summary>Adds one kind of reward to a quest, if the quest gives it.</summary>
interface IQuestRewardFactory
{
    void GenerateReward(QuestsFactory factory, QuestBase quest, List<QuestRewardItem> questRewardsList);
}
