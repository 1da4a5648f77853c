namespace Qel.Vo.UI;

/// <summary>One object of the comeback gift. TimeCount is the seconds of unlimited energy, or -1.</summary>
public sealed record RewardComebackData(ActorConfig ActorConfig, Enum ActorType, int ItemCount, int TimeCount);
