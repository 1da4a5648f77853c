/*
 * Lets a whole tree be written as one nested expression. The branches start without children and
 * get them through Do, while the other nodes take their delegate, child or numbers at once. The Do
 * of a WeightSelector throws unless each child is a WeightNode.
 */
namespace Qel.Vo.AI;

/// <summary>Short names for creating the nodes of a behaviour tree.</summary>
public static class BT
{
    public static ActionNode Action(ActionNodeDelegate action) => new(action);

    public static BTRoot Root() => new();

    public static Sequence Sequence() => new();

    public static Selector Selector() => new();

    public static WeightSelector WeightSelector() => new();

    public static WeightNode WeightNode(BTNode actionNode, float weight) => new(actionNode, weight);

    public static Condition Condition(BTConditionDelegate condition) => new(condition);

    public static ConditionAction ConditionAction(BTConditionDelegate condition, BTNode children) => new(condition, children);

    public static RandomDelay RandomDelay(float min, float max) => new(min, max);

    public static Inverter Inverter(ActionNodeDelegate action) => new(action);
}
