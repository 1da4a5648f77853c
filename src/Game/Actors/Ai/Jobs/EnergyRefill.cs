namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Slips into a house to rest. The house lets it out again.</summary>
public sealed class EnergyRefill(ActorAnimal animal, string actionId, float animDuration) : BaseDynamicActorBehaviour(animal, actionId)
{
    const float WalkSeconds = .5f;

    Collider? Touched => _dynamicActor.Object.FindBelow<Collider>();

    /// <summary>Half-way in, it comes out as it was.</summary>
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
        // It may have been merged or sold on the way in.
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
