namespace Qel.Vo.Data;

[Serializable]
public sealed class PuddleItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    float timeToTransform;
    float timeToSpawn;

    public float TimeToTransform { get => timeToTransform; set => timeToTransform = value; }
    public float TimeToSpawn { get => timeToSpawn; set => timeToSpawn = value; }
}
