namespace Qel.Vo.Configs;

public sealed class ActorConfigStorage : ConfigStorageBase<ActorConfigStorage, ActorConfig>
{
    public IEnumerable<ActorConfig> AllActorsConfigs => [];

    public StaticActorConfig? GetStaticObject(ActorStaticType type) => default;

    public DynamicActorConfig? GetDynamicObject(ActorDynamicType type) => default;

    public ActorConfig? GetActorConfig(Enum? type) => default;

    public IEnumerable<StaticActorConfig> GetStaticObjects() => [];

    public IEnumerable<DynamicActorConfig> GetDynamicObjects() => [];

    public List<ActorConfig>? GetItemsChain(int chainId) => default;

    public bool IsBirdChain(ActorConfig? config) => default;

    public IReadOnlyList<int> GetBirdChains() => [];

    public IReadOnlyList<int> GetIngameActivityBirdchains(IngameActivityType activityType) => [];

    public void ApplyIngameActivitiesBirdChains() { }
}
