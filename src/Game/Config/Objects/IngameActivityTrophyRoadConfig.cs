namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class IngameActivityTrophyRoadConfig
{
    public IngameActivityType activity_type;
    public int points;
    public ActorStaticType actor_static;
    public ActorDynamicType actor_dynamic;
    public bool is_free;
    public int count;
    public int alternative_count;
    public ActorStaticType static_alternative_reward;
    public ActorDynamicType dynamic_alternative_reward;
}
