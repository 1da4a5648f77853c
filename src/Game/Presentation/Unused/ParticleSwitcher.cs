/*
 * Collects the effects once, on creation, then plays or stops those still alive.
 */
namespace Qel.Vo;

/// <summary>Starts and stops all particle effects of an object together.</summary>
public sealed class ParticleSwitcher : Component
{
    List<Particles> _particlesArray = [];

    public void Play()
    {
        // The object is switched on before the effects play, and in Stop it is switched off only
        // after them.
        Object.Active = true;
        foreach (var particles in _particlesArray) if (particles.IsAlive()) particles.Play();
    }

    public void Stop()
    {
        foreach (var particles in _particlesArray) if (particles.IsAlive()) particles.Stop();
        Object.Active = false;
    }

    protected override void OnCreated() => _particlesArray = Object.All<Particles>();
}
