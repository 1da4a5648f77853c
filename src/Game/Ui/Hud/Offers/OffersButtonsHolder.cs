namespace Qel.Vo;

/// <summary>Shows buttons for a few current offers side by side.</summary>
public sealed class OffersButtonsHolder : Component
{
    internal const float Gap = 10;

    readonly int _maxButtonsCountMax = 3;
    readonly UIListPool<OfferButton> _buttonsPool = new(() => new OfferButton(), new SceneObject(new Stack { Gap = Gap, Align = Right }).At(Right));
    int _maxButtonsCount = 3;

    internal OffersButtonsHolder() => Build(Layers([_buttonsPool]));

    public required OfferButtonDisplayRuleBase _displayRule { internal get; init; }

    public int MaxButtonsCount
    {
        get => _maxButtonsCount;
        set => _maxButtonsCount = Math.Min(value, _maxButtonsCountMax);
    }

    public UIListPool<OfferButton> ButtonsPool => _buttonsPool;

    public void UpdateOffers()
    {
        _buttonsPool.DeactiveAll();
        if (CampaignSegmentationManager.GetUserSegmentationSettings().IsButtonsAvailable)
            foreach (var offer in _displayRule.GetOffersToShow(_maxButtonsCount)) _buttonsPool.GetNext().SetOffer(offer);
        _buttonsPool.DeactNonActive();
    }

    protected override void OnEnabled()
    {
        this.On<OnOfferStatusChanged>(_ => UpdateOffers());
        UpdateOffers();
    }

    protected override void OnDisabled() => EventObserversDisposer.ClearEventObservers(this);
}
