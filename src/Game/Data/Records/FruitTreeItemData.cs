namespace Qel.Vo.Data;

[Serializable]
public sealed class FruitTreeItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType), IActorTime
{
    int _time = -1;
    int timeLeft;
    List<ActorStaticType>? _spawnList = [];

    public long Time { get => _time; set => _time = (int)value; }
    public float TimeLeft { get => timeLeft; set => timeLeft = (int)value; }
    public List<ActorStaticType> SpawnList { get => _spawnList ??= []; set => _spawnList = value; }
}
