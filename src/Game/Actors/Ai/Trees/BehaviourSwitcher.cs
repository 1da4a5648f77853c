namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Lets a bird choose for itself, or do as it is told.</summary>
public sealed partial class BehaviourSwitcher
{
    /// <summary>The order that it carries out.</summary>
    public BaseUserActionsContainer? CurrentSequence { get; private set; }

    /// <summary>To an order, named by the class that carries it out.</summary>
    public void SwitchToSequence(Type type, bool priorityReset) { }

    /// <summary>Back to its own choice.</summary>
    public void SwitchToTree() { }

    public void StopCurrent() { }
}
