namespace Qel.Vo;

/// <summary>A thing that is explained when its land comes alive, and in which words.</summary>
public sealed record ActorPresentationTooltipData(ActorStaticType TargetActor, int DialogId);
