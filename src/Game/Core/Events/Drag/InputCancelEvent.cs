namespace Qel.Vo.Events;

/// <summary>Ends the touch in progress on the field; what is held goes back.</summary>
public sealed class InputCancelEvent : EventBase;
