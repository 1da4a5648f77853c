using System.Text.Json.Serialization;

namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class DailyTradeTaskPoolConfig : IGroupConfig
{
    public int task_id;
    public int user_group;
    public int ap_min;
    public int ap_max;
    public ActorStaticType task_target;
    public int count_min;
    public int count_max;
    public int weight;
    public int exp;

    public int TaskId => task_id;
    public int UserGroup => user_group;
    public int AnimalPowerMin => ap_min;
    public int AnimalPowerMax => ap_max;
    public ActorStaticType TaskTarget => task_target;
    public int CountMin => count_min;
    public int CountMax => count_max;
    [JsonIgnore] public int Weight => weight;
    public int Experience => exp;

    // All rows share one id, so a user group with rows of its own gets none of the default group's.
    public int ItemId => 0;
}
