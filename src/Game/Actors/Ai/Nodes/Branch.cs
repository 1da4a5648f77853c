namespace Qel.Vo.AI;

/// <summary>A node with children. It remembers the active child, so that the next tick continues there.</summary>
public abstract class Branch : BTNode
{
    protected BTNode[] children = [];

    public int ActiveChild { get; protected set; }
    public BTNode[] Children => children;

    /// <summary>Sets the children. Returns the node itself, so that a whole tree can be one expression.</summary>
    public virtual Branch Do(params BTNode[] children)
    {
        this.children = children;
        return this;
    }

    public virtual void Reset() => ActiveChild = 0;

    /// <summary>Runs the children in order while they return the given state.</summary>
    protected NodeStates GoOnWhile(NodeStates answer)
    {
        for (; ActiveChild < children.Length; ActiveChild++)
        {
            nodeState = children[ActiveChild].OnUpdate();
            if (nodeState == NodeStates.RUNNING) return NodeStates.RUNNING;
            if (nodeState != answer) break;
        }
        ActiveChild = 0;
        return nodeState;
    }
}
