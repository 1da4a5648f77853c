namespace Qel.Vo.Data;

[Serializable]
public sealed class ConstructionItemData(Cell pos, ActorStaticType objectType) : ActorStaticHealthItemData(pos, objectType), IActorContainerInfo
{
    public ActorStaticType ConstructingBuilding;

    public string Name => "";
    public string Description => "";

    public override void AddAnimal(AnimalAI animal) { }

    public override void RemoveAnimal(AnimalAI animal) { }

    public override void ChangeHp(int hpToAdd) { }
}
