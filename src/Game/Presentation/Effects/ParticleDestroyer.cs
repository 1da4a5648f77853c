namespace Qel.Vo;

/// <summary>Destroys or deactivates an effect when it has finished.</summary>
public sealed class ParticleDestroyer : Component
{
    internal bool _isAutoDestroy;

    /// <summary>In seconds.</summary>
    public float Duration { get; set; }

    public void DestroyOnFinish() => Object.Destroy(Duration);

    /// <summary>Deactivates the effect instead of destroying it, so that its owner can play it again.</summary>
    public void DeactivateOnFinish(Action? onFinish = null) => Run(Deactivate(onFinish));

    protected override void OnStarted()
    {
        if (_isAutoDestroy) DestroyOnFinish();
    }

    IEnumerator<Wait> Deactivate(Action? onFinish)
    {
        // onFinish also runs when the effect is stopped early, since its owner may wait for it.
        try { yield return Wait.Seconds(Duration); }
        finally
        {
            onFinish?.Invoke();
            Object.Active = false;
        }
    }
}
