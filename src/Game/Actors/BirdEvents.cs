/*
 * Declares events about harvests and birds; those with data take it in the constructor and keep
 * it, except AnimalTileInteractEvent, which is filled anew by each call of its own Invoke.
 */
namespace Qel.Events
{
    public sealed class HarvestEvent(Actor harvestedActor, HarvestEvent.HarvestState state) : EventBase
    {
        public enum HarvestState { Started, Aborted, Completed }

        public Actor HarvestedActor { get; } = harvestedActor;
        public HarvestState State { get; } = state;
    }
}

namespace Qel.Vo.Events.Game
{
    public sealed class AnimalEnterHouseEvent : EventBase;

    public sealed class BirdPowerTextEffectEvent(Vector3 position, int value) : EventBase
    {
        public Vector3 Position { get; } = position;
        public int Value { get; } = value;
    }
}

namespace Qel.Vo.Events
{
    public sealed class AnimalTileInteractEvent : EventBase
    {
        public bool IsAssigned { get; set; }
        public ActorAnimal Animal { get; set; } = null!;
        public Cell TilePosition { get; set; }

        /// <summary>
        /// Sets the properties before raising the event, so handlers see the new values. The same
        /// object can be raised again, and a handler that keeps it will then read the later values.
        /// </summary>
        public void Invoke(bool isAssigned, ActorAnimal animal, Cell tilePosition)
        {
            (IsAssigned, Animal, TilePosition) = (isAssigned, animal, tilePosition);
            Invoke();
        }
    }

    public sealed class OnAllAnimalsSleeping : EventBase;
}
