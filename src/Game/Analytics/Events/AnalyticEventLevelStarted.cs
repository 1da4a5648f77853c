namespace Qel.Vo;

/// <summary>A regular level begins or goes on.</summary>
public sealed class AnalyticEventLevelStarted() : AnalyticEventBase("action_start")
{
    public int LevelID { get; set; }

    public override Dictionary<string, object> GetParams() => base.GetParams()
        .With("energy_cost", LevelSettingsStorage.Instance.GetEnergyCost(LevelID))
        .With("unlimited_energy3", PlayerProfile.Instance.BonusModel.HaveActiveBonus(BonusType.infinite_energy))
        .AddLevelProgress().AddResources();
}
