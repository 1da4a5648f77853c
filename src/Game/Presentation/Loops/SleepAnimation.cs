namespace Qel.Vo;

/// <summary>Moons and feathers rise from a bird that has no strength left and nothing to do, or is on its way to rest.</summary>
public sealed class SleepAnimation : Component, IFixedStep
{
    const string WakeAnimation = "wake";

    bool sleepStarted;

    internal bool IsAsleep => sleepStarted;

    public required ActorAnimal actorAnimal { internal get; init; }
    public required ActorSkeletonAnimator actorSkeletonAnimator { internal get; init; }
    public required Particles _zParticles { internal get; init; }

    bool IsReadyToSleep => actorAnimal is { Data: not null, IsEnoughEnergy: false, CurrentBehaviour: null or IdleWaiting or RefillMove or BuildingMove or BuildingMoveSpecificTile };

    void IFixedStep.OnFixedStep()
    {
        if (IsReadyToSleep == sleepStarted) return;
        sleepStarted ^= true;
        _zParticles.Object.Active = sleepStarted;
        if (sleepStarted) actorSkeletonAnimator.PlayAnimation(actorSkeletonAnimator.FatigueAnimation, loop: true);
        // Who is called to work moves already.
        else if (actorSkeletonAnimator._animation.Playing() == actorSkeletonAnimator.FatigueAnimation) actorSkeletonAnimator.PlayAnimation(WakeAnimation, loop: false);
    }

    protected override void OnCreated() => _zParticles.Object.Active = false;
}
