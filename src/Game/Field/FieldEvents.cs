/*
 * Defines the messages that tell listeners about healing, clouds, mist and zones on the field.
 * Their values are set in the constructor and have no setters, so one listener cannot replace them
 * for the next.
 */
namespace Qel.Vo.Events
{
    public sealed class LevelBecamePlayableEvent(bool isClearStart) : EventBase
    {
        public bool IsClearStart { get; } = isClearStart;
    }

    public sealed class HealStartedEvent(int healAmount) : EventBase
    {
        public int HealAmount { get; } = healAmount;
    }

    public sealed class AllLandHealedEvent : EventBase;

    public sealed class TileUncloudedEvent(TileDataBase tileData) : EventBase
    {
        public TileDataBase TileData { get; } = tileData;
    }

    public sealed class ZoneSignShownEvent : EventBase;

    public sealed class ZoneOpenedEvent(int zoneId) : EventBase
    {
        public int ZoneId { get; } = zoneId;
    }
}

namespace Game.Client.Gameplay.GameplayContext.Camp
{
    public sealed class TileMistedEvent(TileDataBase tileData) : EventBase
    {
        /// <summary>
        /// Throws when the event is created with null, so the mistake shows at the sender and not
        /// in a listener.
        /// </summary>
        public TileDataBase TileData { get; } = tileData ?? throw new ArgumentNullException(nameof(tileData));
    }
}

namespace Qel.Events
{
    /// <summary>
    /// One class serves both directions; TargetState tells which state the zone is going to.
    /// </summary>
    public sealed class CloudStateTransitionEvent(CloudStateTransitionEvent.State targetState, int zoneId) : EventBase
    {
        public enum State { Mist, Unclouded }

        public State TargetState { get; } = targetState;
        public int ZoneId { get; } = zoneId;
    }
}
