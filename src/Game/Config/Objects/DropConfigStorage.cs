namespace Qel.Vo.Configs;

public sealed class DropConfigStorage : ConfigStorageBase<DropConfigStorage, DropConfig>
{
    public const string UserGroupParam = "ingame_rewards";

    public override string DefaultConfigFileName => "drop";
    public override string OverrideName => "drop_override";
    public string ConfigMADFileName => "drop_mad";
    public string OverrideNameMAD => "drop_mad_override";
    public string ConfigATLFileName => "drop_atl";
    public string OverrideNameATL => "drop_atl_override";

    public DropConfig GetDrop(int dropId) => throw new KeyNotFoundException($"Drop with id {dropId} not found");

    public DropConfig? GetDrop(GlobalEnums.EventType eventType, int objectId) => default;

    public DropConfig? GetDropByType(int dropId, GlobalEnums.EventType eventType) => default;

    public DropConfig? GetDropByType(Enum type, GlobalEnums.EventType eventType) => default;

    public List<DropConfig> GetDropsByObjId(GlobalEnums.EventType eventType, int objectId) => [];

    public List<DropConfig> GetDropsByEventType(GlobalEnums.EventType eventType) => [];

    public List<DropConfig> GetDropsByType(GlobalEnums.EventType eventType) => GetDropsByEventType(eventType);

    public List<DropConfig> GetDropsByIdRaw(int dropId) => [];

    public List<DropConfig> GetDropsById(int dropId) => [];

    public void ApplyRandomDrop(List<DropConfig> drops) { }

    public DropConfig? RandomDrop(List<DropConfig> drops) => default;

    public List<ActorStaticType> GetAllDropWithEachChance(int dropId) => [];

    public List<DropConfig> GetDropsWithEachChance(int dropId) => [];

    public ActorStaticType GetDropByChance(int dropId) => default;

    public List<DropConfig> GetExtendedConfigs(DropConfig drop) => [];

    public DropConfig? Validate(DropConfig? drop) => drop;

    public List<DropConfig> Validate(List<DropConfig> drops) => drops;

    public bool HitPercents(int percent) => default;
}
