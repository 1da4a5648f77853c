namespace Qel.Vo.Quests;

/// <summary>A thread that starts when a zone of the camp is open.</summary>
public sealed class QuestThreadConditionZone(int threadId, int zoneId) : QuestThreadCondition(threadId)
{
    public override void Configurate(QuestModuleCamp questModule)
    {
        base.Configurate(questModule);
        questModule.On<ZoneOpenedEvent>(e =>
        {
            if (e.ZoneId == zoneId) QuestModule.QuestConditionReached(true);
        });
    }

    public override bool IsReached() => PlayerProfile.Instance.TutorialModel.IsOnboardingSkipped || PlayerProfile.Instance.CampModel.OpenedTileGroups.Contains(zoneId);
}
