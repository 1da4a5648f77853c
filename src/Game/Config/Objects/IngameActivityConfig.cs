using System.Text.Json.Serialization;

namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class IngameActivityConfig : IGroupConfig
{
    public int id;
    public IngameActivityType activity_type;
    public int duration;
    public bool active;
    public int condition_zone_id;
    public bool start_trade_active;
    public ActorStaticType trade_static_actor_1;
    public int trade_needed_1;
    public ActorStaticType trade_static_actor_2;
    public int trade_needed_2;
    public ActorStaticType trade_static_actor_3;
    public int trade_needed_3;
    public List<int> specific_birds_chains = [];
    public int user_group;

    [JsonIgnore] public int Id => id;
    public IngameActivityType ActivityType => activity_type;
    [JsonIgnore] public int Duration => duration;
    [JsonIgnore] public bool Active => active;
    public int ConditionZoneId => condition_zone_id;
    public IReadOnlyList<int> SpecificBirdsChains => specific_birds_chains;
    public int UserGroup => user_group;
    public int ItemId => id;
    public int ConditionAnimalPower => ZonesConfigStorage.Instance.GetZone(condition_zone_id)?.Animal_points ?? 0;

    public List<IngameActivityTradeItem> GetTradeItems() =>
    [
        .. new[] { (trade_static_actor_1, trade_needed_1), (trade_static_actor_2, trade_needed_2), (trade_static_actor_3, trade_needed_3) }
            .Where(wanted => wanted.Item1 != ActorStaticType.Undefined)
            .Select(wanted => new IngameActivityTradeItem(wanted.Item1, wanted.Item2)),
    ];
}
