namespace Qel.Vo;

/// <summary>Shows sleep particles over a birdhouse while birds rest in it.</summary>
public sealed class SleepBirdhouseAnimation : Component, IFixedStep
{
    bool _isSleepStarted;

    public required Particles _zParticles { internal get; init; }

    /// <summary>Set by the house.</summary>
    public bool IsActive { get; set; }

    void IFixedStep.OnFixedStep()
    {
        if (IsActive == _isSleepStarted) return;
        _isSleepStarted = IsActive;
        _zParticles.Object.Active = IsActive;
    }

    protected override void OnCreated() => _zParticles.Object.Active = false;
}
