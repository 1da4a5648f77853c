namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class LevelSettingsConfig
{
    public int Level_ID;
    public int Energy_cost;
    public int Rewards_pool;
    public int Chest_drop;
    public string ParamName_1 = "", ParamValue_1 = "";
    public string ParamName_2 = "", ParamValue_2 = "";
    public string ParamName_3 = "", ParamValue_3 = "";
    public string ParamName_4 = "", ParamValue_4 = "";
    public ActorStaticType chest_visual;

    public ConfigParams Params => field ??= new(
    [
        (ParamName_1, ParamValue_1), (ParamName_2, ParamValue_2), (ParamName_3, ParamValue_3),
        (ParamName_4, ParamValue_4),
    ]);

    public ActorStaticType ChestVisual => chest_visual;

    public ChestDrop GetChests() => new(Chest_drop);
}
