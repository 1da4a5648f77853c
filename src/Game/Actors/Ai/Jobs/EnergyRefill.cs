namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Lets a tired bird enter a house. The house lets it out again.</summary>
public sealed class EnergyRefill(ActorAnimal animal, string actionId, float animDuration) : BaseDynamicActorBehaviour(animal, actionId)
{
    const float WalkSeconds = .5f;

    Collider? Touched => _dynamicActor.Object.FindBelow<Collider>();

    /// <summary>When the bird is stopped on its way in, restores its size and its collider.</summary>
    public override void Stop()
    {
        ComeBack();
        base.Stop();
    }

    public override void Reset(bool keepActionAlive)
    {
        if (!keepActionAlive) ComeBack();
        base.Reset(keepActionAlive);
    }

    protected override void Execute()
    {
        if (AtTarget<ActorBirdhouse>() is not { } house)
        {
            Stop();
            return;
        }
        LookAt(house);
        if (Touched is { } collider) collider.Enabled = false;
        AudioManager.Instance?.AudioSoundModule.PlayCampEffect(GlobalEnums.OneShotSoundType.bird_rest, single: true);
        CurrentAction = new Engine.Sequence(_dynamicActor).Id(_actionId)
            .Append(_dynamicActor.MoveToWorld(house.birdHouseEntrance.WorldPosition with { Z = float.NaN }, WalkSeconds).Ease(Ease.InOutSine))
            .Append(_dynamicActor.ScaleTo(0, animDuration).Ease(Ease.InQuad))
            .Call(() => RefillStart(house));
    }

    void RefillStart(ActorBirdhouse house)
    {
        // The house may have been merged or sold while the bird was going in.
        if (AtTarget<ActorBirdhouse>() != house)
        {
            Stop();
            return;
        }
        ComeBack();
        _dynamicActor.Object.Active = false;
        house.OnAnimalEnterHouse(AnimalAi);
        OnCompleted();
    }

    void ComeBack()
    {
        if (State != NodeStates.RUNNING) return;
        if (Touched is { } collider) collider.Enabled = true;
        _dynamicActor.Object.Scale = Vector3.One;
    }
}
