namespace Qel.Vo;

/// <summary>An enemy that stands on a tile.</summary>
public partial class ActorStaticEnemy : ActorStatic
{
    public virtual void TakeDamage(int amount) { }
}
