namespace Qel.Vo.AI;

/// <summary>A piece of a tree of decisions. One tick asks it what to do now.</summary>
public abstract class BTNode
{
    public NodeStates nodeState { get; protected set; }

    public virtual void OnStart() { }

    public abstract NodeStates OnUpdate();

    public virtual void OnEnd() { }
}
