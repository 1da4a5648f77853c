namespace Qel.Vo.Quests;

/// <summary>Counts healed land.</summary>
public sealed class QuestHeal : QuestBase
{
    public override void MakeActive() => CountEach<OnHealEvent>(e => e.TileData.IsAlive());

    public override string GetQuestDescription(string hexColor) => Translate("[mission_heal]", Amount(hexColor));
}
