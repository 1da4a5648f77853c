namespace Qel.Vo.Events;

/// <summary>Progress of a trip flies from a reward to its counter.</summary>
public sealed class OnQuestRewardWindowHide(SceneObject spawnTransform, ResourceType resourceType) : EventBase
{
    public SceneObject SpawnTransform { get; } = spawnTransform;
    public ResourceType ResourceType { get; } = resourceType;
}
