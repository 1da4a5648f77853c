namespace Qel.Vo.UI.RewardAnimation;

/// <summary>Shows energy that somebody gave or bought.</summary>
public sealed class DefaultAnimationEventsListener : Component
{
    protected override void OnEnabled()
    {
        EventObserversDisposer.ClearEventObservers(this);
        EventObserversDisposer.BindGameEventObserver<OnEnergyChanged>(this, OnEnergyChanged);
    }

    static void OnEnergyChanged(OnEnergyChanged e)
    {
        if (e.Auto || e.PrevEnergy >= e.EnergyCount || AnimationBuilder.Instance is not { } flights) return;
        // No question hides a gift.
        UIManager.Instance.UiFilter.HoldBack(flights.NewAnimationSequence(), typeof(RateUsWindow)).Append(flights.AnimateResource(new(ResourceType.Energy)));
    }
}
