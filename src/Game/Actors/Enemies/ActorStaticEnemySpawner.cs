namespace Qel.Vo;

public partial class ActorStaticEnemySpawner : ActorStatic
{
    public void Spawn() { }
}
