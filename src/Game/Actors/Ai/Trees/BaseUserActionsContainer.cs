namespace Qel.Vo.AI;

/// <summary>An order that a bird carries out step by step.</summary>
public abstract partial class BaseUserActionsContainer;
