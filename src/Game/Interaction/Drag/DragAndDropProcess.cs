namespace Qel.Vo;

/// <summary>Plans what happens where an actor is let go, and carries it out.</summary>
public abstract partial class DragAndDropProcess;
