namespace Qel.Vo.AI;

/// <summary>A node of a behaviour tree. Each tick calls OnUpdate to find out what to do now.</summary>
public abstract class BTNode
{
    public NodeStates nodeState { get; protected set; }

    public virtual void OnStart() { }

    public abstract NodeStates OnUpdate();

    public virtual void OnEnd() { }
}
