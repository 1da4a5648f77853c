namespace Qel.Vo.Configs;

public sealed class IngameActivityTrophyRoadStepConfig
{
    public Enum? ActorTypeFree, ActorTypePremium, ActorTypeAlternative;
    public int Points, CountFree, CountPremium, CountAlternative;
}
