namespace Qel.Vo.Data;

[Serializable]
public sealed class ConstructionItemData(Cell pos, ActorStaticType objectType) : ActorStaticHealthItemData(pos, objectType), IActorContainerInfo
{
    const int Birdhouses = 13;

    public ActorStaticType ConstructingBuilding;

    internal bool IsForBirds => Chain == Birdhouses;

    public string Name => ConstructingBuilding.GetObjectName();

    public string Description => Chain switch
    {
        Birdhouses => "[info_construction_birdhouse]",
        18 => "[info_construction_coin]",
        19 => "[info_construction_stone]",
        _ => "",
    };

    // Merge chains of trips have the camp's numbers plus 10000 or 20000.
    int? Chain => ActorConfigStorage.Instance.GetActorConfig(ConstructingBuilding)?.Merge_chain_id % 10000;

    public override void AddAnimal(AnimalAI animal) { }

    public override void RemoveAnimal(AnimalAI animal) { }

    public override void ChangeHp(int hpToAdd)
    {
        _curHp += hpToAdd;
        if (_curHp < _maxHp) return;
        _curHp = _maxHp;
        IsActionCompleted = true;
    }
}
