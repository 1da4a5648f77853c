namespace Qel.Vo;

public partial class ActorAnimal : Actor;
