namespace Qel.Vo.UI.RewardAnimation;

/// <summary>Animates energy that was given or bought.</summary>
public sealed class DefaultAnimationEventsListener : Component
{
    protected override void OnEnabled()
    {
        EventObserversDisposer.ClearEventObservers(this);
        this.On<OnEnergyChanged>(OnEnergyChanged);
    }

    static void OnEnergyChanged(OnEnergyChanged e)
    {
        if (e.Auto || e.PrevEnergy >= e.EnergyCount || AnimationBuilder.Instance is not { } flights) return;
        // Holds back the rating window until the flight is over.
        UIManager.Instance.UiFilter.HoldBack(flights.NewAnimationSequence(), typeof(RateUsWindow)).Append(flights.AnimateResource(new(ResourceType.Energy)));
    }
}
