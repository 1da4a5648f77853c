namespace Qel.Vo.Configs;

public sealed class DropAPStorage : ConfigStorageBase<DropAPStorage, DropApConfig>
{
    public override string DefaultConfigFileName => "drop_ap";
    public override string OverrideName => "drop_ap_override";

    /// <summary>The drop id for a number of bird points, or 0 when no row fits.</summary>
    public int GetDropID(int dropApId, int animalPower, DropApConfig.SourceType sourceType) =>
        Data.FirstOrDefault(row => row.drop_ap_id == dropApId && row.source_type == sourceType && row.ap_min <= animalPower && animalPower <= row.ap_max)
            ?.drop_id ?? 0;

    public List<DropApConfig> GetDropsBySource(DropApConfig.SourceType sourceType) => [.. Data.Where(row => row.source_type == sourceType)];
}
