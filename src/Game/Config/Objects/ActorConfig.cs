namespace Qel.Vo;

public abstract class ActorConfig
{
    static readonly string[] _dropParams =
        ["merge_modifier", "replace_drop", "transformation_drop_id", "drop_by_time", "drop_1", "drop_2", "drop_on_spawn", "drop_on_kill", "die_drop_id", "drop_id"];

    public int ID_Object;
    public int Level;
    public int Merge;
    public int Merge_chain_id;
    public int Sell_price;
    public int Sell_confirm;
    public bool Unremovable;
    public DiscoveryTabType Discovery_tab;
    public bool Golden_border;
    public int experience_library;
    public int Discovery_drop;
    public string ParamName_1 = "", ParamValue_1 = "";
    public string ParamName_2 = "", ParamValue_2 = "";
    public string ParamName_3 = "", ParamValue_3 = "";
    public string ParamName_4 = "", ParamValue_4 = "";
    public string ParamName_5 = "", ParamValue_5 = "";
    public string ParamName_6 = "", ParamValue_6 = "";
    public string ParamName_7 = "", ParamValue_7 = "";
    public string ParamName_8 = "", ParamValue_8 = "";
    public string ParamName_9 = "", ParamValue_9 = "";
    public string ParamName_10 = "", ParamValue_10 = "";
    public string ParamName_11 = "", ParamValue_11 = "";

    public ConfigParams Params => field ??= new(
    [
        (ParamName_1, ParamValue_1), (ParamName_2, ParamValue_2), (ParamName_3, ParamValue_3),
        (ParamName_4, ParamValue_4), (ParamName_5, ParamValue_5), (ParamName_6, ParamValue_6),
        (ParamName_7, ParamValue_7), (ParamName_8, ParamValue_8), (ParamName_9, ParamValue_9),
        (ParamName_10, ParamValue_10), (ParamName_11, ParamValue_11),
    ]);

    /// <summary>The drops that the object can give, with 0 for none.</summary>
    internal virtual IEnumerable<int> Drops => _dropParams.Select(name => (int)Params.GetParam(name)).Append(Discovery_drop);

    // Set by the storage from the name of the file. The table has no such column.
    public IngameActivityType IngameActivityType { get; set; }

    // Implementations box these enums once per row, because dragging reads them many times.
    public virtual Enum? Evolve => null;
    public virtual Enum? ObjectSubtype => null;
    public virtual Enum? ObjectTypeGeneric => null;
    public abstract bool IsHaveEvolve { get; }

    /// <summary>The thing that this one grows into, breaks into or drops, or its fruit.</summary>
    public ActorStaticType Gives => (ActorStaticType)(int)Params.GetParam("gives");
    public bool MergeActor => Merge > 0;
    public bool CanBeMerged => Merge >= 1 && IsHaveEvolve;
    public int ExperienceLibrary => experience_library;
    public int DiscoveryDrop => Discovery_drop;
}
