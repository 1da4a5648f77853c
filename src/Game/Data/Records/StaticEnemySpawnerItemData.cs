namespace Qel.Vo.Data;

[Serializable]
public sealed class StaticEnemySpawnerItemData(Cell pos, ActorStaticType objectType) : StaticEnemyItemData(pos, objectType), IActorTime
{
    long _spawnTime = -1;
    long _timeToCollect = -1;

    public long Time { get => _spawnTime; set => _spawnTime = value; }
    public long TimeToCollect { get => _timeToCollect; set => _timeToCollect = value; }
}
