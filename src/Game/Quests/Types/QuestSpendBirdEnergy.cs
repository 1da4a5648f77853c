namespace Qel.Vo.Quests;

/// <summary>Birds work.</summary>
public sealed class QuestSpendBirdEnergy : QuestBase
{
    public override void MakeActive() => CountEach<OnSpendBirdEnergyEvent>(_ => true);

    public override string GetQuestDescription(string hexColor) => Translate("[mission_spend_bird_energy]", Amount(hexColor));
}
