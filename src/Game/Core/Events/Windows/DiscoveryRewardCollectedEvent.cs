namespace Qel.Vo.Events;

public sealed class DiscoveryRewardCollectedEvent : EventBase;
