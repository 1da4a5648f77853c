namespace Qel.Vo.UI;

/// <summary>One thing of the gift. TimeCount are the seconds of free energy, or -1.</summary>
public sealed record RewardComebackData(ActorConfig ActorConfig, Enum ActorType, int ItemCount, int TimeCount);
