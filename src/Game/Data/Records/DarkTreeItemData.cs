namespace Qel.Vo.Data;

[Serializable]
public sealed class DarkTreeItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    float time;

    public float Time { get => time; set => time = value; }

    public void GenerateSpawnTime(float minTime, float maxTime) => time = Chance.Between(minTime, maxTime);
}
