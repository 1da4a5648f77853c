namespace Qel.Vo;

public partial class ActorBugEnemy : ActorDynamic
{
    public void TakeDamage(int amount) { }
}
