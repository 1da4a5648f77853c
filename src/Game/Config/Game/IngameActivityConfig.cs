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

    public int Id => id;
    public IngameActivityType ActivityType => activity_type;
    public int Duration => duration;
    public bool Active => active;
    public int ConditionZoneId => condition_zone_id;
    public IReadOnlyList<int> SpecificBirdsChains => specific_birds_chains;
    public int UserGroup => user_group;
    public int ItemId => id;
}
