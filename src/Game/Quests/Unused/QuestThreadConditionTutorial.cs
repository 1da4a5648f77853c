namespace Qel.Vo.Quests;

/// <summary>A thread that starts after a tutorial. Currently unused.</summary>
public sealed class QuestThreadConditionTutorial(int threadId, ContextTutors contextTutor) : QuestThreadCondition(threadId)
{
    public override void Configurate(QuestModuleCamp questModule)
    {
        base.Configurate(questModule);
        questModule.On<ContextTutorialComplete>(e =>
        {
            if (e.ContextTutor == contextTutor) QuestModule.QuestConditionReached(false);
        });
    }

    public override bool IsReached() => PlayerProfile.Instance.TutorialModel.IsContextTutorDone(contextTutor);
}
