namespace Qel.Vo;

public sealed class ActorExtraResourcesStorageData(ResourceType resourceType) : ActorStorageData
{
    public ResourceType ResourceType { get; } = resourceType;
}
