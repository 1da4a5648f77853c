namespace Qel.Vo.Events.Game;

public sealed class OnPortalMergeEvent : EventBase
{
    public int PortalCount { get; set; }
    public Vector3 PortalMergePosition { get; set; }
    public DropActionMergeStatic DropActionMerge { get; set; } = null!;
    public bool IsSpawned { get; set; }
    public ActorStaticType PortalType { get; set; }
}
