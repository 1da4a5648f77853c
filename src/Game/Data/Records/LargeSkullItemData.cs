namespace Qel.Vo.Data;

[Serializable]
public sealed class LargeSkullItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType), IActorHp
{
    int currentItemCount;
    float currentTime;
    int actorHP = -1;

    public int CurrentItemCount { get => currentItemCount; set => currentItemCount = value; }
    public float CurrentTime { get => currentTime; set => currentTime = value; }
    public int ActorHp { get => actorHP; set => actorHP = value; }
}
