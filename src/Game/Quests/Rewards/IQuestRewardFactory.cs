namespace Qel.Vo.UI.QuestReward;

/// <summary>Knows one kind of reward, and whether a goal pays it.</summary>
interface IQuestRewardFactory
{
    void GenerateReward(QuestsFactory factory, QuestBase quest, List<QuestRewardItem> questRewardsList);
}
