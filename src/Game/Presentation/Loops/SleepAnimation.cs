namespace Qel.Vo;

/// <summary>Shows sleep particles over a bird without energy while it rests, or moves to its rest or to a building.</summary>
public sealed class SleepAnimation : Component, IFixedStep
{
    const string NodAnimation = "tired", LieDownAnimation = "doze", WakeAnimation = "wake";

    bool sleepStarted;

    internal bool IsAsleep => sleepStarted;

    public required ActorAnimal actorAnimal { internal get; init; }
    public required ActorSkeletonAnimator actorSkeletonAnimator { internal get; init; }
    public required Particles _zParticles { internal get; init; }

    string? Playing => actorSkeletonAnimator._animation.Playing();

    bool IsReadyToSleep => actorAnimal is { Data: not null, IsEnoughEnergy: false, CurrentBehaviour: null or IdleWaiting or RefillMove or BuildingMove or BuildingMoveSpecificTile };

    void IFixedStep.OnFixedStep()
    {
        if (IsReadyToSleep == sleepStarted) return;
        sleepStarted ^= true;
        _zParticles.Object.Active = sleepStarted;
        if (sleepStarted) FallAsleep();
        // Plays the waking clip only when the bird still lies there. A bird that was called to work is already moving.
        else if (Playing is NodAnimation or LieDownAnimation || Playing == actorSkeletonAnimator.FatigueAnimation) actorSkeletonAnimator.PlayAnimation(WakeAnimation, loop: false);
    }

    protected override void OnCreated() => _zParticles.Object.Active = false;

    void FallAsleep()
    {
        actorSkeletonAnimator.PlayAnimation(NodAnimation, loop: false);
        actorSkeletonAnimator._animation.Queue(LieDownAnimation);
        actorSkeletonAnimator._animation.Queue(actorSkeletonAnimator.FatigueAnimation, loop: true);
    }
}
