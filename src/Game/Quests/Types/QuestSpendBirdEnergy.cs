namespace Qel.Vo.Quests;

/// <summary>Counts how often birds spend energy on work.</summary>
public sealed class QuestSpendBirdEnergy : QuestBase
{
    public override void MakeActive() => CountEach<OnSpendBirdEnergyEvent>(_ => true);

    public override string GetQuestDescription(string hexColor) => Translate("[mission_spend_bird_energy]", Amount(hexColor));
}
