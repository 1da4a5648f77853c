namespace Qel.Vo.AI;

using static GlobalEnums;

/// <summary>Creates the behaviours of a bird, and the tree that chooses between them.</summary>
public abstract class BaseTreeBuilder : IDisposable
{
    readonly List<BaseAutoBehaviourSequence> _autoBehaviourSequences = [];
    BTRoot _btRoot = BT.Root();

    /// <summary>Branches that start from the beginning when the bird returns to its tree.</summary>
    public List<Branch> BranchesToReset { get; } = [];

    /// <summary>The orders that the bird can carry out.</summary>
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

    /// <summary>Creates a branch that runs the behaviours in order until one fails.</summary>
    protected Branch Steps(params ReadOnlySpan<IDynamicActorBehaviour> behaviours)
    {
        var leaves = new BTNode[behaviours.Length];
        for (var i = 0; i < leaves.Length; i++) leaves[i] = BT.Action(behaviours[i].Visit);
        return Kept(BT.Sequence().Do(leaves));
    }

    protected WeightNode Weighted(BehaviourSequence sequence, BTNode node) =>
        BT.WeightNode(node, new BehaviourNumbers(Storage, sequence).Weight);
}
