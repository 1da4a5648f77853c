namespace Qel.Vo.Data;

[Serializable]
public sealed class GreenhouseItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    int countTap;
    float spawnTimer;
    float currentSpawnTimer;
    float lifeTimer;
    int timerSpawnItemCount;

    public int CountTap { get => countTap; set => countTap = value; }
    public float SpawnTimer { get => spawnTimer; set => spawnTimer = value; }
    public float CurrentSpawnTimer { get => currentSpawnTimer; set => currentSpawnTimer = value; }
    public float LifeTimer { get => lifeTimer; set => lifeTimer = value; }
    public int TimerSpawnItemCount { get => timerSpawnItemCount; set => timerSpawnItemCount = value; }
}
