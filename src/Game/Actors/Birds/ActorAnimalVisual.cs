namespace Qel.Vo;

/// <summary>How birds and bugs look: puppets that face their way.</summary>
public partial class ActorAnimalVisual : RendererActorVisual<Puppet>;
