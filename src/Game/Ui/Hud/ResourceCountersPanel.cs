namespace Qel.Vo;

/// <summary>The resource counters at the top of the screen.</summary>
public sealed partial class ResourceCountersPanel : Component
{
    const float PopSeconds = .2f;

    /// <summary>Counters that are hidden in levels.</summary>
    internal SceneObject[] HomeCounters { get; }

    /// <summary>Hides the crystal counter in a player's first levels.</summary>
    internal OnboardingUIConditionBase CrystalGate { get; } = new();

    public ResourceItem? GetResourceItem(ResourceType resourceType) => _allResources.Find(item => item.ResourceType == resourceType);

    public void PlayGemEffect(float seconds, float delay)
    {
        Tween.KillAll(_gemFX);
        (_gemFX.Active, _gemFX.Scale) = (true, Vector3.Zero);
        new Sequence(_gemFX).Unscaled().Delay(delay).Append(_gemFX.ScaleTo(1, PopSeconds)).Wait(seconds).Append(_gemFX.ScaleTo(0, PopSeconds));
    }

    protected override void OnStarted()
    {
        new ResourceCountersChanged(this, active: true).Invoke();
        foreach (var item in _allResources)
        {
            try { item.SetText(ResourceItem.Amount(item.GetCurrentValue())); }
            catch (Exception e) { Log.Error(e); }
        }
    }

    protected override void OnDestroyed() => new ResourceCountersChanged(this, active: false).Invoke();
}
