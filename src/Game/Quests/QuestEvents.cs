namespace Qel.Vo.Events;

public sealed class OnQuestProgressEvent(int id, bool isComplete) : EventBase
{
    public int Id { get; } = id;
    public bool IsComplete { get; } = isComplete;
}

public sealed class OnQuestClaimed(int previousID, int newMissionID) : EventBase
{
    public int PreviousID { get; } = previousID;
    public int NewMissionID { get; } = newMissionID;
}

public sealed class MissionReplacedEvent(int prevQuestId, QuestBase? newQuest) : EventBase
{
    public int PrevQuestId { get; } = prevQuestId;
    public QuestBase? NewQuest { get; } = newQuest;
}

public sealed class MainQuestsThreadFinishedEvent : EventBase;

public sealed class CountdownTickEvent : EventBase
{
    public float SecondsLeft { get; set; }
}

public sealed class OnLevelCompleteEvent : EventBase
{
    public QuestBase Quest { get; set; } = null!;
}

public sealed class OnEnergyChanged(int energyCount, int prevEnergy, bool auto) : EventBase
{
    public int EnergyCount { get; } = energyCount;
    public int PrevEnergy { get; } = prevEnergy;
    public bool Auto { get; } = auto;
}

public sealed class QuestGettingWindowClosedEvent(IReadOnlyDictionary<int, Vector3>? animationStartPositions) : EventBase
{
    public IReadOnlyDictionary<int, Vector3>? AnimationStartPositions { get; } = animationStartPositions;
}

/// <summary>Raised when points for the current trip fly from a reward card to their counter.</summary>
public sealed class OnQuestRewardWindowHide(SceneObject spawnTransform, ResourceType resourceType) : EventBase
{
    public SceneObject SpawnTransform { get; } = spawnTransform;
    public ResourceType ResourceType { get; } = resourceType;
}

public sealed class RewardComebackWindowClosedEvent : EventBase;
