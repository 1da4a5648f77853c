namespace Qel.Vo;

/// <summary>An effect that goes back to its pool when the last of it is gone, or when it is put away before.</summary>
public sealed class VFXPoolElem : Component
{
    readonly Particles _particles;
    Action<VFXPoolElem>? _onReturnToPool;

    internal VFXPoolElem(Effect effect) => Object.Attach(_particles = new() { Effect = effect });

    public void Configurate(Action<VFXPoolElem> onReturnToPool) => _onReturnToPool = onReturnToPool;

    protected override void OnEnabled() => Run(PlayOnce());

    IEnumerator<Wait> PlayOnce()
    {
        try { yield return _particles.Play(); }
        finally { _onReturnToPool?.Invoke(this); }
    }
}
