namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Switches a bird between its own behaviour tree and the orders of the player.</summary>
public sealed class BehaviourSwitcher(ActorAnimal _actorDynamic, BaseTreeBuilder _levelTreeBuilder)
{
    Action? _afterTick;
    bool _isTicking;

    /// <summary>The current order, or the last one that was stopped.</summary>
    public BaseUserActionsContainer? CurrentSequence { get; private set; }

    /// <summary>True while the bird follows its own tree.</summary>
    public bool DoTicks { get; private set; } = true;

    /// <summary>Starts an order. type is the class that carries it out.</summary>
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

    /// <summary>Returns to the bird's own tree and starts it from the beginning.</summary>
    public void SwitchToTree() => BetweenTicks(() =>
    {
        Log.Info("[Switching to tree]");
        Halt();
        CurrentSequence = null;
        foreach (var branch in _levelTreeBuilder.BranchesToReset) branch.Reset();
        foreach (var sequence in _levelTreeBuilder.AutoBehaviourSequences) sequence.Reset();
        DoTicks = true;
    });

    /// <summary>Stops the bird until it is switched to an order or its tree.</summary>
    public void StopCurrent() => BetweenTicks(Halt);

    /// <summary>Runs one tick of the bird's tree.</summary>
    internal void Tick()
    {
        _isTicking = true;
        try { _levelTreeBuilder.Tick(); }
        finally { _isTicking = false; }
        (var asked, _afterTick) = (_afterTick, null);
        asked?.Invoke();
    }

    // Delays a change until the current tick has ended, since the tree would undo it otherwise.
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
        // Set last, since stopping the behaviour may have switched to the tree.
        DoTicks = false;
    }
}
