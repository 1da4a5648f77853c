namespace Qel.Vo;

public partial class ActorBugEnemy : ActorDynamic;
