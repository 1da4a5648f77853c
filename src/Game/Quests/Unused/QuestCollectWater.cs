namespace Qel.Vo.Quests;

/// <summary>Counts poured water. Currently unused.</summary>
public sealed class QuestCollectWater : QuestBase
{
    public override void MakeActive() => Count<HealStartedEvent>(e => e.HealAmount);

    public override string GetQuestDescription(string hexColor) => Translate("[mission_collect_water]", Amount(hexColor));
}
