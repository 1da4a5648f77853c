namespace Qel.Vo;

/// <summary>Ends an effect when it has played.</summary>
public sealed class ParticleDestroyer : Component
{
    internal bool _isAutoDestroy;

    /// <summary>Seconds.</summary>
    public float Duration { get; set; }

    public void DestroyOnFinish() => Object.Destroy(Duration);

    /// <summary>For effects that their owner plays again.</summary>
    public void DeactivateOnFinish(Action? onFinish = null) => Run(Deactivate(onFinish));

    protected override void OnStarted()
    {
        if (_isAutoDestroy) DestroyOnFinish();
    }

    IEnumerator<Wait> Deactivate(Action? onFinish)
    {
        // Whoever waits for it goes on, also when it is put away before.
        try { yield return Wait.Seconds(Duration); }
        finally
        {
            onFinish?.Invoke();
            Object.Active = false;
        }
    }
}
