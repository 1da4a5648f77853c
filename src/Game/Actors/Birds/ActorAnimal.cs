namespace Qel.Vo;

public partial class ActorAnimal : ActorDynamic;
