namespace Qel.Vo.Events;

public sealed class AnimalTileInteractEvent : EventBase
{
    public bool IsAssigned { get; set; }
    public ActorAnimal Animal { get; set; } = null!;
    public Cell TilePosition { get; set; }

    public void Invoke(bool isAssigned, ActorAnimal animal, Cell tilePosition)
    {
        (IsAssigned, Animal, TilePosition) = (isAssigned, animal, tilePosition);
        Invoke();
    }
}
