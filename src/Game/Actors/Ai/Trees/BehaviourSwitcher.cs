namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Lets a bird choose for itself, or do as it is told.</summary>
public sealed class BehaviourSwitcher(ActorAnimal _actorDynamic, BaseTreeBuilder _levelTreeBuilder)
{
    Action? _afterTick;
    bool _isTicking;

    /// <summary>The order that it carries out, or that was broken off last.</summary>
    public BaseUserActionsContainer? CurrentSequence { get; private set; }

    /// <summary>Whether it chooses for itself.</summary>
    public bool DoTicks { get; private set; } = true;

    /// <summary>To an order, named by the class that carries it out.</summary>
    public void SwitchToSequence(Type type, bool priorityReset) => BetweenTicks(() =>
    {
        Log.Info($"[Sequence switching to: {type.Name}]");
        Halt();
        if (_levelTreeBuilder.UserBehaviourSequences.Find(sequence => sequence.GetType() == type) is not { } order)
        {
            Log.Error("Requested behaviour container not found");
            return;
        }
        if (priorityReset) _actorDynamic.AI.PriorityAi.Reset();
        CurrentSequence = order;
        order.Run();
    });

    /// <summary>Back to its own choice, from the top.</summary>
    public void SwitchToTree() => BetweenTicks(() =>
    {
        Log.Info("[Switching to tree]");
        Halt();
        CurrentSequence = null;
        foreach (var branch in _levelTreeBuilder.BranchesToReset) branch.Reset();
        foreach (var sequence in _levelTreeBuilder.AutoBehaviourSequences) sequence.Reset();
        DoTicks = true;
    });

    /// <summary>It does nothing until it is switched to something.</summary>
    public void StopCurrent() => BetweenTicks(Halt);

    /// <summary>Lets it go on with its tree.</summary>
    internal void Tick()
    {
        _isTicking = true;
        try { _levelTreeBuilder.Tick(); }
        finally { _isTicking = false; }
        (var asked, _afterTick) = (_afterTick, null);
        asked?.Invoke();
    }

    // What a behaviour asks for while the tree works on it would be undone by the tree.
    void BetweenTicks(Action change)
    {
        if (_isTicking) _afterTick += change;
        else change();
    }

    void Halt()
    {
        CurrentSequence?.MuteSequence();
        var current = _actorDynamic.CurrentBehaviour;
        _actorDynamic.CurrentBehaviour = null;
        current?.Stop();
        // Its end may have asked for the tree.
        DoTicks = false;
    }
}
