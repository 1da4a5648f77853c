namespace Qel.Vo.Events.Game
{
    /// <summary>An actor was tapped. TapsCount is 1 for a single tap and 2 for a double tap.</summary>
    public sealed class ActorTapEvent(Actor tappedActor, int tapsCount) : EventBase
    {
        public Actor TappedActor { get; } = tappedActor;
        public int TapsCount { get; } = tapsCount;
    }

    public sealed class ResourceTapEvent(Actor actor, ResourceType type, int rewardAmount) : EventBase
    {
        public Actor Actor { get; } = actor;
        public ResourceType Type { get; } = type;
        public int RewardAmount { get; } = rewardAmount;
    }

    public sealed class ShakeUnlockAreaContainerEvent(int tileGroup) : EventBase
    {
        public int TileGroup { get; } = tileGroup;
    }

    public sealed class ActorStopAnimationEvent : EventBase;
}

namespace Qel.Vo.UI
{
    public sealed class OnTapDynamic(ActorDynamic actor) : EventBase
    {
        public ActorDynamic Actor { get; } = actor;
    }
}

namespace Qel.Vo.Events
{
    public sealed class OnActivateObjectEvent(Enum actorType) : EventBase
    {
        public Enum ActorType { get; } = actorType;
        public Vector3 Position { get; set; }
        public bool ChainReaction { get; set; }
    }

    public sealed class BottomPanelRequestedEvent : EventBase
    {
        public Actor TargetActor { get; set; } = null!;
    }

    public sealed class LongTapStateWaiterEvent(LongTapStateWaiterEvent.LongTapPhase phase, float maxProgressInSec, float currentProgressInSec) : EventBase
    {
        public enum LongTapPhase { Start, Tick, Stop }

        public LongTapPhase Phase { get; } = phase;
        public float MaxProgressInSec { get; } = maxProgressInSec;
        public float CurrentProgressInSec { get; } = currentProgressInSec;
    }

    public sealed class SomeButtonPressedEvent : EventBase;
}

namespace Qel.Events
{
    public sealed class ActorDeselectEvent(Actor actor) : EventBase
    {
        public Actor Actor { get; } = actor;
    }
}
