namespace Qel.Vo.Configs;

public sealed class DropAPStorage : ConfigStorageBase<DropAPStorage, DropApConfig>
{
    public override string DefaultConfigFileName => "drop_ap";
    public override string OverrideName => "drop_ap_override";

    public int GetDropID(int dropApId, int animalPower, DropApConfig.SourceType sourceType) => default;

    public List<DropApConfig> GetDropsBySource(DropApConfig.SourceType sourceType) => [];
}
