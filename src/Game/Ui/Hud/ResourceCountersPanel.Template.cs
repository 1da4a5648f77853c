namespace Qel.Vo;

partial class ResourceCountersPanel
{
    readonly EnergyDisplay _energy = new(180);
    readonly FakeCrystalCounter _crystals = new(166);
    readonly List<ResourceItem> _allResources = [new ProgressBarResources(ResourceType.Coin, 202), new ProgressBarResources(ResourceType.Stone, 176)];
    readonly SceneObject _gemFX = Icon(Art.spark, 44).At(TopLeft, 2, -6).Hidden();

    internal ResourceCountersPanel()
    {
        _crystals.With(CrystalGate);
        HomeCounters = [_energy, .. _allResources];
        _energy.With(new ResourceAnimationTarget(ResourceType.Energy, _energy.Icon));
        _crystals.With(new ResourceAnimationTarget(ResourceType.Crystal, _crystals.Icon));
        foreach (var item in _allResources) item.With(new ResourceAnimationTarget(item._resourceType, item._icon!));
        Build(new SceneObject(new Stack(), [.. HomeCounters, _crystals.Holding([_gemFX])]).Height(60));
    }
}
