namespace Qel.Vo.Data;

[Serializable]
public sealed class ConstructionItemData(Cell pos, ActorStaticType objectType) : ActorStaticHealthItemData(pos, objectType), IActorContainerInfo
{
    public ActorStaticType ConstructingBuilding;

    public string Name => Text("name");
    public string Description => Text("info");

    public override void AddAnimal(AnimalAI animal) { }

    public override void RemoveAnimal(AnimalAI animal) { }

    public override void ChangeHp(int hpToAdd)
    {
        _curHp += hpToAdd;
        if (_curHp < _maxHp) return;
        _curHp = _maxHp;
        IsActionCompleted = true;
    }

    string Text(string what) => (ActorConfigStorage.Instance.GetActorConfig(ConstructingBuilding)?.Merge_chain_id % 10000) switch
    {
        13 => $"[{what}_construction_birdhouse]",
        18 => $"[{what}_construction_coin]",
        19 => $"[{what}_construction_stone]",
        _ => "",
    };
}
