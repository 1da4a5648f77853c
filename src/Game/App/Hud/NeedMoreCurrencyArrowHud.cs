using Qel.Vo.Components;

namespace Qel.Vo;

/// <summary>When the player could not pay in the shop, an arrow afterwards points to that resource on the field.</summary>
public sealed class NeedMoreCurrencyArrowHud : IDisposable
{
    const float HudShowDuration = 5;

    readonly FieldHudContainer _hudContainer;
    readonly IPlaygroundLayersContainer _layersContainer;
    readonly List<ResourceType> _showResourcesBySession = [];
    readonly Dictionary<ResourceType, Routine> _activeHud = [];

    public NeedMoreCurrencyArrowHud(FieldHudContainer hudContainer, IPlaygroundLayersContainer layersContainer)
    {
        (_hudContainer, _layersContainer) = (hudContainer, layersContainer);
        this.On<NeedMoreCurrencyEvent>(OnCurrencyMissing);
        this.On<WindowHideEvent>(OnWindowHidden);
        this.On<ResourceUpdateEvent>(e => Hide(e.Type));
    }

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    void OnCurrencyMissing(NeedMoreCurrencyEvent e)
    {
        if (!_showResourcesBySession.Contains(e.ResourceType) && !_activeHud.ContainsKey(e.ResourceType)) _showResourcesBySession.Add(e.ResourceType);
    }

    void OnWindowHidden(WindowHideEvent e)
    {
        if (e.Window is not ShopWindow) return;
        foreach (var resource in _showResourcesBySession)
        {
            Hide(resource);
            if (_layersContainer.ActorsLayer.StaticActors.Find(thing => IsGiving(thing, resource)) is { } found) _activeHud[resource] = _hudContainer.Run(Show(resource, found));
        }
        _showResourcesBySession.Clear();
    }

    bool IsGiving(ActorStatic thing, ResourceType resource) =>
        thing.GetActorComponent<OnTapResource>()?.ResourceType == resource && thing.IsAvailableToAction() && !_hudContainer.TargetHaveAnyHud(thing);

    void Hide(ResourceType resource)
    {
        if (_activeHud.Remove(resource, out var showing)) showing.Stop();
    }

    IEnumerator<Wait> Show(ResourceType resource, ActorStatic thing)
    {
        var arrow = _hudContainer.GetHudWidget<HudArrow>();
        arrow.SetLabel("[ui_tap_tap_label]");
        arrow.Configurate(thing);
        try { yield return Wait.Seconds(HudShowDuration); }
        finally
        {
            _activeHud.Remove(resource);
            // The arrow may have been reused for another target, for example after this thing was merged.
            if (arrow.Target == thing) _hudContainer.BackToPool(arrow);
        }
    }
}
