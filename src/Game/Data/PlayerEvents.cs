namespace Qel.Vo.Events
{
    public sealed class PlayerProfileInitedEvent : EventBase;

    public sealed class UsetIdSetEvent : EventBase;

    public sealed class DayUpdateEvent : EventBase;

    public sealed class OnExtraResourceGained(ResourceType type, int amount, Cell position) : EventBase
    {
        public ResourceType Type { get; } = type;
        public int Amount { get; } = amount;
        public Cell Position { get; } = position;
    }

    public sealed class BonusAddedEvent(BonusType bonusType) : EventBase
    {
        public BonusType BonusType { get; } = bonusType;
    }

    public sealed class DailyShopUpdatedEvent : EventBase;

    public sealed class OnOfferStatusChanged(OfferShopItem offer, bool isAdded) : EventBase
    {
        public OfferShopItem Offer { get; } = offer;
        public bool IsAdded { get; } = isAdded;
    }
}

namespace Qel.Vo.Events.Game
{
    public sealed class SavePrepareEvent : EventBase;

    public sealed class ResourceUpdateEvent(ResourceType type, int newValue) : EventBase
    {
        public ResourceType Type { get; } = type;
        public int NewValue { get; } = newValue;
        public int SpendAmount { get; set; }
    }

    public sealed class ExperienceUpdateEvent : EventBase;

    public sealed class ExperienceLevelUpdateEvent(int previousLevel, int currentLevel) : EventBase
    {
        public int PreviousLevel { get; } = previousLevel;
        public int CurrentLevel { get; } = currentLevel;
    }

    public sealed class BirdPointUpdateEvent(int oldValue, int value) : EventBase
    {
        public int OldValue { get; } = oldValue;
        public int Value { get; } = value;
    }

    /// <summary>The player has got something of a type that is new to him.</summary>
    public sealed class ActorUnlockEvent : EventBase;
}

namespace Qel.Vo
{
    public sealed class OnSpendBirdEnergyEvent : EventBase;

    public sealed class CampModelEvent(CampModelEvent.Type eventType) : EventBase
    {
        public enum Type { RewardAdded }

        public Type EventType { get; } = eventType;
    }

    public sealed class OnboardingUIConditionUpdateEvent(bool activityOnly) : EventBase
    {
        public bool ActivityOnly { get; } = activityOnly;
    }
}

namespace Qel.Events
{
    public sealed class MaxBirdpowerRaisedEvent(int maxBirdPower, int oldValue) : EventBase
    {
        public int MaxBirdPower { get; } = maxBirdPower;
        public int OldValue { get; } = oldValue;
    }
}
