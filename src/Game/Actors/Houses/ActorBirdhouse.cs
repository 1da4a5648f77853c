namespace Qel.Vo;

/// <summary>Tired birds rest in it.</summary>
public sealed partial class ActorBirdhouse : ActorStatic
{
    public SceneObject birdHouseEntrance => Object;

    /// <summary>Seconds until one more bird would have rested.</summary>
    public float GetExpectedHealDuration() => default;

    public void OnAnimalEnterHouse(AnimalAI animalAi) { }
}
