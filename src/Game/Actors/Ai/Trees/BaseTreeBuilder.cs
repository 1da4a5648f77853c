namespace Qel.Vo.AI;

using static GlobalEnums;

/// <summary>All that a bird can do, and the tree by which it chooses.</summary>
public abstract class BaseTreeBuilder : IDisposable
{
    readonly List<BaseAutoBehaviourSequence> _autoBehaviourSequences = [];
    BTRoot _btRoot = BT.Root();

    /// <summary>They begin anew when a bird returns to its own choice.</summary>
    public List<Branch> BranchesToReset { get; } = [];

    /// <summary>The orders that it understands.</summary>
    public List<BaseUserActionsContainer> UserBehaviourSequences { get; } = [];

    public IReadOnlyList<BaseAutoBehaviourSequence> AutoBehaviourSequences => _autoBehaviourSequences;

    protected static AnimalBehaviourStorage Storage => AnimalBehaviourStorage.Instance;

    public void Tick() => _btRoot.OnUpdate();

    public void Dispose()
    {
        foreach (var sequence in UserBehaviourSequences) sequence.Dispose();
        foreach (var sequence in _autoBehaviourSequences) sequence.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void InitTree(Branch top)
    {
        BranchesToReset.Add(_btRoot = (BTRoot)BT.Root().Do(top));
    }

    protected T Auto<T>(T sequence) where T : BaseAutoBehaviourSequence
    {
        _autoBehaviourSequences.Add(sequence);
        return sequence;
    }

    protected T Kept<T>(T branch) where T : Branch
    {
        BranchesToReset.Add(branch);
        return branch;
    }

    /// <summary>One after the other, as long as they succeed.</summary>
    protected Branch Steps(params ReadOnlySpan<IDynamicActorBehaviour> behaviours)
    {
        var leaves = new BTNode[behaviours.Length];
        for (var i = 0; i < leaves.Length; i++) leaves[i] = BT.Action(behaviours[i].Visit);
        return Kept(BT.Sequence().Do(leaves));
    }

    protected WeightNode Weighted(BehaviourSequence sequence, BTNode node) =>
        BT.WeightNode(node, new BehaviourNumbers(Storage, sequence).Weight);
}
