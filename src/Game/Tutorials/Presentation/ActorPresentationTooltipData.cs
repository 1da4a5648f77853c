namespace Qel.Vo;

/// <summary>A thing that is explained when its land comes alive, with the id of the dialog.</summary>
public sealed record ActorPresentationTooltipData(ActorStaticType TargetActor, int DialogId);
