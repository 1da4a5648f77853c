namespace Qel.Vo;

/// <summary>What the player has, at the top of the screen.</summary>
public sealed partial class ResourceCountersPanel : Component
{
    /// <summary>Levels are about other things.</summary>
    internal SceneObject[] HomeCounters { get; }

    /// <summary>Crystals are not offered in a player's first levels.</summary>
    internal OnboardingUIConditionBase CrystalGate { get; } = new();

    public ResourceItem? GetResourceItem(ResourceType resourceType) => _allResources.Find(item => item.ResourceType == resourceType);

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
