namespace Qel.Vo;

/// <summary>A house that birds build.</summary>
public sealed partial class ActorConstruction : ActorStatic
{
    public event Action? ActionFinished;

    public void OnAnimalJoinProcess(AnimalAI animalAi) { }

    public void OnAnimalLeftProcess(AnimalAI animalAi) { }

    internal void Finish() => ActionFinished?.Invoke();
}
