namespace Qel.Vo.AI;

/// <summary>The tile that each animal has chosen.</summary>
public sealed class AnimalFieldMap
{
    public void BindTile(ActorAnimal animal, Cell tilePos) { }

    public void FreeTile(ActorAnimal animal, Cell tilePos) { }

    public void Remove(ActorAnimal animal) { }

    public bool IsTileBusy(Cell tilePos) => default;
}
