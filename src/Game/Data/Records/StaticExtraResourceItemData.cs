namespace Qel.Vo;

[Serializable]
public sealed class StaticExtraResourceItemData(Cell pos) : StaticItemData(pos, (ActorStaticType)61), IActorContainerInfo
{
    public int Count;
    public ResourceType ResourceType = ResourceType.Coin;

    public string Name => "";
    public string Description => "";
}
