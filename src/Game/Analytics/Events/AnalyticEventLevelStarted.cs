namespace Qel.Vo;

/// <summary>Sent when the player starts or continues a regular level.</summary>
public sealed class AnalyticEventLevelStarted() : AnalyticEventBase("action_start")
{
    public int LevelID { get; set; }

    public override Dictionary<string, object> GetParams() => base.GetParams()
        .With("energy_cost", LevelSettingsStorage.Instance.GetEnergyCost(LevelID))
        .With("unlimited_energy3", PlayerProfile.Instance.BonusModel.HaveActiveBonus(BonusType.infinite_energy))
        .AddLevelProgress().AddResources();
}
