namespace Qel.Vo.Quests;

/// <summary>Land comes to life.</summary>
public sealed class QuestHeal : QuestBase
{
    public override void MakeActive() => CountEach<OnHealEvent>(e => e.TileData.IsAlive());

    public override string GetQuestDescription(string hexColor) => Translate("[mission_heal]", Amount(hexColor));
}
