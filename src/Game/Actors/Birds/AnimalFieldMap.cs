namespace Qel.Vo.AI;

/// <summary>Stores the target tile of each animal.</summary>
public sealed class AnimalFieldMap
{
    readonly Dictionary<ActorAnimal, Cell> _animalTileMap = [];
    readonly AnimalTileInteractEvent _animalTileInteractEvent = new();

    public void BindTile(ActorAnimal animal, Cell tilePos)
    {
        _animalTileMap[animal] = tilePos;
        _animalTileInteractEvent.Invoke(true, animal, tilePos);
    }

    public void FreeTile(ActorAnimal animal, Cell tilePos)
    {
        _animalTileMap.Remove(animal);
        _animalTileInteractEvent.Invoke(false, animal, tilePos);
    }

    public void Remove(ActorAnimal animal) => _animalTileMap.Remove(animal);

    public bool IsTileBusy(Cell tilePos)
    {
        foreach (var busy in _animalTileMap.Values) if (busy == tilePos) return true;
        return false;
    }
}
