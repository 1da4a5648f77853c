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
        flights.NewAnimationSequence().Append(flights.AnimateResource(new(ResourceType.Energy)));
    }
}
