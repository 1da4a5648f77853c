namespace Qel.Vo;

/// <summary>Keeps the field from being crowded: birds over the limit rest in their houses.</summary>
public sealed partial class AnimalFieldLimitManager
{
    public bool IsAnimalInHouse(ActorAnimal actorAnimal) => actorAnimal.DataAnimal?.IsInHouse == true;

    public void MoveExtraAnimalToHouses(ActorSpawnEvent? actorSpawnEvent = null) { }
}
