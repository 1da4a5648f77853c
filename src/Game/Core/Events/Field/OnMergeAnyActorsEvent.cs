namespace Qel.Vo;

public sealed class OnMergeAnyActorsEvent : EventBase;
