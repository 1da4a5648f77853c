using System.Text.Json.Serialization;

namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class DynamicActorConfig : ActorConfig
{
    public enum DynamicActorSubtype { None, Enemy, Bird }

    public ActorDynamicType Type;
    public ActorDynamicType evolve;
    public int Building_speed;
    public int Attack_damage;
    public int Animal_points;
    public int Object_type;
    public DynamicActorSubtype Subtype;

    public override Enum ObjectTypeGeneric => field ??= Type;
    public override Enum ObjectSubtype => field ??= Subtype;
    [JsonIgnore] public override Enum Evolve => field ??= evolve;
    public override bool IsHaveEvolve => evolve != 0;

    public int MaxEnergy => Params.GetParam("MaxEnergy");
    public int MaxEnergyForCrystals => Params.GetParam("MaxEnergyForCrystals");
    public int StartEnergy => Params.GetParam("StartEnergy");
}
