using System.Text.Json.Serialization;

namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class StaticActorConfig : ActorConfig
{
    public const string CollectingDurationParam = "collecting_duration";
    public const string AnimalsAmountParam = "animals_amount";
    public const string ObjectGetTimerParam = "object_get_timer";
    internal const string StorageParam = "max_resource_bonus";
    public const string UpgradeDropParam = "upgrade_drop";

    public enum StaticActorSubtype { None, Egg, Nest, Resources }

    public ActorStaticType Type;
    public int Activation_1;
    public int Drop_ID;
    public StaticActorSubtype Subtype;
    public ActorStaticType evolve_static;
    public ActorDynamicType evolve_Dynamic;
    public bool confirm_tap;
    public int experience_merge_camp;
    public List<string> tags = [];

    public override Enum ObjectTypeGeneric => field ??= Type;
    public override Enum ObjectSubtype => field ??= Subtype;
    public override Enum Evolve => field ??= evolve_static != 0 ? evolve_static : evolve_Dynamic;
    public override bool IsHaveEvolve => evolve_static != 0 || evolve_Dynamic != 0;

    internal override IEnumerable<int> Drops => base.Drops.Append(Drop_ID);
    internal bool IsHarvested => Params.HaveParam(CollectingDurationParam);
    internal bool IsStorage => Params.HaveParam(StorageParam);

    public int SpawnRadius => Params.GetParam("spawn_radius");
    public int AnimalsAmount => Params.GetParam(AnimalsAmountParam);
    public int AnimalEnergyRefill => Params.GetParam("animal_energy_refill");
    public bool IsWaterChain => Merge_chain_id == 8;
    public bool ConfirmTap => confirm_tap;
    public bool ConfirmMerge => Merge == 2;
    public int ExperienceMergeCamp => experience_merge_camp;
    [JsonIgnore] public IReadOnlyList<string> Tags => tags;
}
