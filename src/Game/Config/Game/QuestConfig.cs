namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class QuestConfig
{
    public int ID;
    public int lvl_id;
    public bool is_win_condition;
    public int unique;
    public GlobalEnums.Conditions cond;
    public string condition_param = "";
    public int condition_value;
    public int condition_count;
    public int Name_key;
    public int Drop_ID;
    public int Experience;
    public int thread;
    public string ParamName_1 = "", ParamValue_1 = "";

    public ConfigParams Params => field ??= new([(ParamName_1, ParamValue_1)]);

    /// <summary>A unique quest stays completed when its thread starts again.</summary>
    public bool IsUnique => unique == 1;

    /// <summary>The position of the quest in its thread, from 1.</summary>
    public int ThreadPosition { get; set; }

    /// <summary>False when the quest wants what only a newer version has.</summary>
    internal bool IsKnown => condition_param == "" || (Target.IsValid() && Enum.IsDefined(QuestItem.GetType(), QuestItem));

    RewardTypeReference Target => field ??= new(condition_param);

    public Enum QuestItem => Target.IsValid() ? Target.GetValue() : throw new InvalidOperationException($"Quest reward not found for quest id {ID}");
}
