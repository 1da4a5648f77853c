namespace Qel.Vo.AI;

/// <summary>Remembers the child that it works on, so that the next tick goes on there.</summary>
public abstract class Branch : BTNode
{
    protected BTNode[] children = [];

    public int ActiveChild { get; protected set; }
    public BTNode[] Children => children;

    /// <summary>Gives it its children; a whole tree is one expression.</summary>
    public virtual Branch Do(params BTNode[] children)
    {
        this.children = children;
        return this;
    }

    public virtual void Reset() => ActiveChild = 0;

    /// <summary>One child after the other, as long as they answer this.</summary>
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
