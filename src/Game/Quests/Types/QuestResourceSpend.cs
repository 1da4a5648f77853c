namespace Qel.Vo.Quests;

/// <summary>Counts the amount of a resource that is spent.</summary>
public sealed class QuestResourceSpend : QuestBase
{
    ResourceType Resource => (ResourceType)QuestConfig.QuestItem;

    public override void MakeActive()
    {
        var type = Resource;
        Count<ResourceUpdateEvent>(e => e.Type == type ? e.SpendAmount : 0);
    }

    public override string GetQuestDescription(string hexColor) => Translate("[quest_spend_resources]", NeedProgress, ResourcesHelpers.GetObjectName(Resource));
}
