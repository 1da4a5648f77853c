namespace Qel.Vo;

/// <summary>Lists the birdhouses of the current field for saves and windows.</summary>
public sealed class BirdhousesContainer : Component
{
    static readonly Dictionary<IngameActivityType, List<ActorBirdhouse>> _allBirdhouses = [];

    public BirdhousesContainer()
    {
        _allBirdhouses.Clear();
        this.On<ActorAddToGame>(e =>
        {
            if (e.Actor is ActorBirdhouse house && !GetActorBirdhouses().Contains(house)) GetActorBirdhouses().Add(house);
        });
        this.On<ActorDeleteEvent>(e =>
        {
            if (e.Actor is ActorBirdhouse house) GetActorBirdhouses().Remove(house);
        });
    }

    public static List<ActorBirdhouse> GetActorBirdhouses()
    {
        var place = GameLevelManager.GetInGameActivity();
        if (!_allBirdhouses.TryGetValue(place, out var houses)) _allBirdhouses[place] = houses = [];
        return houses;
    }

    public static List<AnimalAI> GetAllBirdsInHouses() => [.. GetActorBirdhouses().SelectMany(house => house.Animals)];

    /// <summary>Seconds until the last bird of the place has rested.</summary>
    public static int GetAllBirdHouseEndTime(IngameActivityType ingameActivityType)
    {
        var seconds = 0;
        foreach (var house in _allBirdhouses.GetValueOrDefault(ingameActivityType, []))
            if (house.IsAlive() && house.HaveBirds) seconds = Math.Max(seconds, house.SecondsToFreeBird + house.RestSeconds * (house.Animals.Count - 1));
        return seconds;
    }

    public static bool IsBirdhouse(Actor? actor) => actor is ActorBirdhouse && actor.IsAlive();
}
