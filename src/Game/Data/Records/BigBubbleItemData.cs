namespace Qel.Vo.Data;

[Serializable]
public sealed class BigBubbleItemData(ActorDynamicType objectType, Vector3 curPos) : DynamicBubbleItemData(objectType, curPos)
{
    public int DestroyTime = TimeController.Timestamp + 3600;
    public readonly int Lifetime = 3600;

    public int TimeRemaining => DestroyTime - TimeController.Timestamp;
}
