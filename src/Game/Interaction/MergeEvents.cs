namespace Qel.Vo.Events.Game
{
    public sealed class MayMergeActorEvent(DropAction mergeAction, Actor? draggedActor) : EventBase
    {
        public DropAction MergeAction { get; } = mergeAction;
        /// <summary>Null when an earlier merge caused this one, without the player's hand.</summary>
        public Actor? DraggedActor { get; } = draggedActor;
    }

    public sealed class ChainMergeEvent(int chainCount, Cell chainStartPosition) : EventBase
    {
        public int ChainCount { get; } = chainCount;
        public Cell ChainStartPosition { get; } = chainStartPosition;
    }

    public sealed class OnPortalMergeEvent : EventBase
    {
        public int PortalCount { get; set; }
        public Vector3 PortalMergePosition { get; set; }
        public DropActionMergeStatic DropActionMerge { get; set; } = null!;
        public bool IsSpawned { get; set; }
        public ActorStaticType PortalType { get; set; }
    }

    public sealed class StopMergeAnimEvent : EventBase;
}

namespace Qel.Vo
{
    public sealed class OnMergeAnyActorsEvent : EventBase;

    public sealed class OnMerge5ActorsEvent(Vector3 mergeWorldPos, ActorStaticType actorStaticType) : EventBase
    {
        public Vector3 MergeWorldPos { get; } = mergeWorldPos;
        public ActorStaticType ActorStaticType { get; } = actorStaticType;
    }

    /// <summary>A merge has produced an extra object.</summary>
    public sealed class OnSpawnBonusActor(Vector3 worldSpawnPos) : EventBase
    {
        public Vector3 WorldSpawnPos { get; } = worldSpawnPos;
    }
}

public sealed class OnMergeDryTile(int id) : EventBase
{
    public int ID { get; } = id;
}

public sealed class OnMergeDeadTile(int id) : EventBase
{
    public int ID { get; } = id;
}

public sealed class OnMergeResourceAdded : EventBase
{
    public int ID { get; set; }
}
