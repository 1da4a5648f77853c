using Game.Client.Utils.Extensions;

namespace Qel.Vo;

/// <summary>A part round the field that a new player does not need yet.</summary>
public class OnboardingUIConditionBase : Component
{
    internal bool _disableObject;
    readonly CanvasGroup _canvasGroup = new();

    public virtual bool IsPerformed() => true;

    public void UpdateUIElementState(bool isEnable)
    {
        _canvasGroup.SetActive(isEnable);
        UpdateActive(isEnable);
    }

    protected override void OnCreated() => Object.Attach(_canvasGroup);

    protected override void OnStarted()
    {
        EventObserversDisposer.BindGameEventObserver<OnboardingUIConditionUpdateEvent>(this, OnUpdate);
        UpdateUIElementState(IsPerformed());
    }

    // What flies in is there before it can be seen.
    void OnUpdate(OnboardingUIConditionUpdateEvent e)
    {
        if (e.ActivityOnly) UpdateActive(IsPerformed());
        else UpdateUIElementState(IsPerformed());
    }

    void UpdateActive(bool isEnable)
    {
        if (_disableObject) Object.Active = isEnable;
    }
}
