namespace Qel.Vo;

/// <summary>Carries an actor along the path of its level.</summary>
public sealed partial class ActorPathMovingComponent : ActorComponent;
