namespace Qel.Vo.Quests;

public sealed class QuestsFactory(Container diContainer)
{
    public QuestBase CreateQuest(QuestConfig quest)
    {
        var made = diContainer.New<QuestTimer>();
        made.Configurate(quest);
        return made;
    }

    public T CreateQuestRewardItem<T>(QuestBase quest) where T : QuestRewardItem => diContainer.New<T>(quest);
}
