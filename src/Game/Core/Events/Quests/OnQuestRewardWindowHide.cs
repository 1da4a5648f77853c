namespace Qel.Vo.Events;

/// <summary>Points for the current trip fly from a reward card to their counter.</summary>
public sealed class OnQuestRewardWindowHide(SceneObject spawnTransform, ResourceType resourceType) : EventBase
{
    public SceneObject SpawnTransform { get; } = spawnTransform;
    public ResourceType ResourceType { get; } = resourceType;
}
