namespace Qel.Vo.Data;

[Serializable]
public class DynamicBubbleItemData(ActorDynamicType objectType, Vector3 curPos) : DynamicItemData(objectType, curPos)
{
    public bool IsReward;
    List<ActorItemData> _actors = [];
    bool _useSpawnListOnTap;

    public List<ActorItemData> Actors => _actors;
    public bool UseSpawnListOnTap { get => _useSpawnListOnTap; set => _useSpawnListOnTap = value; }

    public override string ToString() => string.Join(Environment.NewLine, _actors.Select(actor => $"\t{actor}").Prepend(base.ToString()));

    public void AddToSpawn(ActorItemData itemData) => _actors.Add(itemData);

    public void AddToSpawn(Enum item) => AddToSpawn(ActorDataCreator.GenerateItemData(item));

    public void AddToSpawn(IEnumerable<Enum> items)
    {
        foreach (var item in items) AddToSpawn(item);
    }
}
