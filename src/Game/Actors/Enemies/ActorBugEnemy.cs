namespace Qel.Vo;

public partial class ActorBugEnemy : ActorDynamic
{
    public void TakeDamage(int amount) { }

    public void OnActorDoubleTap(bool hasBirds) { }
}
