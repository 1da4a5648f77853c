namespace Qel.Vo.Configs;

public sealed class ZonesConfigStorage : ConfigStorageBase<ZonesConfigStorage, CampSettings>
{
    public override string DefaultConfigFileName => "level_zone_settings";
    public override string OverrideName => "camp_settings_override";
    public IReadOnlyList<CampSettings> Zones => Data;

    public CampSettings? GetZone(int zoneId) => default;

    public List<CampSettings> GetSortedCampSettings() => [];

    public List<int> GetAreasAwailableForBirdpower(int birdPower) => [];

    public List<CampSettings> GetZonesByTotem(ActorStaticType type) => [];

    public int GetMaxRequiredTotemsCount(ActorStaticType type) => default;

    public HashSet<ActorStaticType> GetActorsNeededForZones() => [];

    public ActorStaticType GetTargetActor(int zoneId) => default;

    public int GetTargetActorsCount(int zoneId) => default;

    public bool IsPremiumGroup(int zoneId) => default;

    public List<int> GetOpenCandidates(List<int> openedZones, int number) => [];

    public IEnumerable<int> GetIngameActivityZones(IngameActivityType activityType) => [];
}
