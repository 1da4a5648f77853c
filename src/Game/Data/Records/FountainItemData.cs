namespace Qel.Vo.Data;

[Serializable]
public sealed class FountainItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    bool isDropRewardFirstTime;

    public bool IsDropRewardFirstTime { get => isDropRewardFirstTime; set => isDropRewardFirstTime = value; }
}
