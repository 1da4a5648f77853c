namespace Qel.Vo.Events;

/// <summary>Cancels the current touch on the field. A dragged object returns to its place.</summary>
public sealed class InputCancelEvent : EventBase;
