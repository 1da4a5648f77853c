namespace Qel.Vo;

public sealed class OnboardingUIConditionUpdateEvent(bool activityOnly) : EventBase
{
    public bool ActivityOnly { get; } = activityOnly;
}
