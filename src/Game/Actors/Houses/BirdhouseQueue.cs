namespace Qel.Vo;

/// <summary>
/// The birds in a house. The tired ones rest one after the other, even while the game is closed; after that they wait until the field has room. The
/// record of the house saves the ids of both.
/// </summary>
sealed class BirdhouseQueue(ActorBirdhouse house, Action onRested) : IDisposable
{
    /// <summary>The resting birds in the order of their arrival. Only the first one gains energy.</summary>
    internal List<AnimalAI> Resting { get; } = [];

    internal bool HasWaiting => WaitingIds.Count > 0;

    List<ulong> RestingIds => house.HouseData.AnimalIds;
    List<ulong> WaitingIds => house.HouseData.AnimalRecreationsIds;

    public void Dispose()
    {
        foreach (var bird in Resting) bird.EnergyHandler.EnergyRefillFinish -= OnFirstRested;
    }

    internal bool Contains(ActorAnimal bird) => Resting.Contains(bird.AI) || IsWaiting(bird);

    internal bool IsWaiting(ActorAnimal bird) => WaitingIds.Contains(bird.DataAnimal!.Id);

    internal void Rest(AnimalAI bird)
    {
        bird.EnergyHandler.SetIntoHouse(house.StaticData!.ObjectType);
        bird.EnergyHandler.EnergyRefillFinish += OnFirstRested;
        Resting.Add(bird);
        var id = bird.Actor.DataAnimal!.Id;
        if (!RestingIds.Contains(id)) RestingIds.Add(id);
    }

    /// <summary>Ends the rest of a bird, if it has one, and lets it wait.</summary>
    internal void Wait(ActorAnimal bird)
    {
        StopRest(bird);
        if (!IsWaiting(bird)) WaitingIds.Add(bird.DataAnimal!.Id);
    }

    /// <summary>False when the bird was not in the house.</summary>
    internal bool Remove(ActorAnimal bird) => StopRest(bird) || WaitingIds.Remove(bird.DataAnimal!.Id);

    /// <summary>Removes the first waiting bird. Null when it is no longer on the field.</summary>
    internal ActorAnimal? TakeWaiting()
    {
        var id = WaitingIds[0];
        WaitingIds.RemoveAt(0);
        var bird = house.ActorsLayer.GetActorAnimalById(id);
        if (bird == null) Log.Info($"animalAi by {id} id is null");
        return bird;
    }

    internal List<ActorAnimal> TakeAll()
    {
        List<ActorAnimal> birds = [.. Resting.Select(bird => bird.Actor)];
        foreach (var bird in birds) StopRest(bird);
        while (HasWaiting) if (TakeWaiting() is { } bird) birds.Add(bird);
        return birds;
    }

    /// <summary>Adds the rest for seconds in which nobody played. Removes the birds that have rested, and returns them.</summary>
    internal List<ActorAnimal> CatchUp(int seconds)
    {
        var rested = new List<ActorAnimal>();
        foreach (var bird in FindResting())
        {
            if (seconds <= 0) break;
            var (energy, passed) = (bird.AI.EnergyHandler, seconds);
            seconds -= energy.SecondsLeft;
            if (seconds < 0)
            {
                energy.OnTimeTick(passed);
                break;
            }
            StopRest(bird);
            bird.DataAnimal!.AddEnergy(bird.DataAnimal.EnergyBeforeLimit(false), false);
            energy.ReleaseFromHouse();
            rested.Add(bird);
        }
        return rested;
    }

    /// <summary>The birds that rest according to the save.</summary>
    internal List<ActorAnimal> FindResting() => Find(RestingIds);

    /// <summary>The birds that wait according to the save.</summary>
    internal List<ActorAnimal> FindWaiting() => Find(WaitingIds);

    // Drops the ids of birds that are no longer on the field.
    List<ActorAnimal> Find(List<ulong> ids)
    {
        var birds = new List<ActorAnimal>();
        foreach (var id in ids.ToArray())
        {
            if (house.ActorsLayer.GetActorAnimalById(id) is { } bird)
            {
                birds.Add(bird);
                continue;
            }
            Log.Info($"bird in level, {id}");
            ids.Remove(id);
        }
        return birds;
    }

    void OnFirstRested()
    {
        Wait(Resting[0].Actor);
        onRested();
    }

    bool StopRest(ActorAnimal bird)
    {
        RestingIds.Remove(bird.DataAnimal!.Id);
        bird.AI.EnergyHandler.EnergyRefillFinish -= OnFirstRested;
        return Resting.Remove(bird.AI);
    }
}
