namespace Qel.Vo;

/// <summary>A pooled effect. Returns to its pool when its last particle is gone, or when it is deactivated earlier.</summary>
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
