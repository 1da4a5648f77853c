namespace Qel.Vo;

/// <summary>Things were merged.</summary>
public sealed class OnMergeAnyActorsEvent : EventBase;
