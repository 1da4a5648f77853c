namespace Qel.Vo.Data;

[Serializable]
public sealed class StaticQuestFountainItemData(Cell pos, ActorStaticType objectType) : StaticAutoSpawnItemData(pos, objectType)
{
    public bool IsFirstRewardSpawned;
    int timer;
    int itemCount = -1;

    public int Timer { get => timer; set => timer = value; }
    public int ItemCount { get => itemCount; set => itemCount = value; }
}
