namespace Qel.Vo.Configs;

/// <summary>The drops of one user group, indexed for each kind of lookup. Each result keeps the order of the table.</summary>
sealed class DropsOfGroup(List<DropConfig> rows)
{
    public List<DropConfig> Rows => rows;
    public ILookup<int, DropConfig> ById { get; } = rows.ToLookup(row => row.Drop_ID);
    public ILookup<GlobalEnums.EventType, DropConfig> ByEvent { get; } = rows.ToLookup(row => row.Event_type);
    public ILookup<(GlobalEnums.EventType, int), DropConfig> ByObject { get; } = rows.ToLookup(row => (row.Event_type, row.Object_id));
}
