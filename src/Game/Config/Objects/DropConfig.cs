namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class DropConfig : IGroupConfig
{
    public GlobalEnums.EventType Event_type;
    public int user_group;
    public int Drop_ID;
    public int Object_id;
    public ActorStaticType StaticDrop;
    public ActorDynamicType DynamicDrop;
    public ResourceType ResourceDrop;
    public int Value;
    public int Percents;
    public int ExtendedDropId;
    public string Param_Name_1 = "", Param_Value_1 = "";

    public ConfigParams Params => field ??= new([(Param_Name_1, Param_Value_1)]);

    public int UserGroup => user_group;
    public int ItemId => Drop_ID;
    public ActorStaticType ObjectIdAsStatic => (ActorStaticType)Object_id;

    /// <summary>False when the row names nothing, or a thing that the tables of objects lack.</summary>
    internal bool IsThere => this is { StaticDrop: ActorStaticType.Random_Drop } or { StaticDrop: 0, DynamicDrop: 0, ResourceDrop: not 0 }
        || ActorConfigStorage.Instance.GetActorConfig(StaticDrop != 0 ? StaticDrop : DynamicDrop) != null;

    public Enum DropObject => this switch
    {
        { StaticDrop: not 0 } => StaticDrop,
        { DynamicDrop: not 0 } => DynamicDrop,
        { ResourceDrop: not 0 } => ResourceDrop,
        _ => throw new InvalidOperationException($"Trying to return drop id {Drop_ID} without any drop"),
    };

    public List<ActorStaticType> GetStaticsDropCount() => StaticDrop == 0 ? [] : [.. Enumerable.Repeat(StaticDrop, Math.Max(Value, 0))];

    public DropConfig CreateCopyRandomDrop() => new()
    {
        Drop_ID = Drop_ID, Object_id = Object_id, StaticDrop = StaticDrop, DynamicDrop = DynamicDrop, ResourceDrop = ResourceDrop, Value = 1,
    };
}
