using Game.Client.Utils.Extensions;

namespace Qel.Vo;

/// <summary>Hides a part of the interface until a new player needs it.</summary>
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
        this.On<OnboardingUIConditionUpdateEvent>(OnUpdate);
        UpdateUIElementState(IsPerformed());
    }

    // With ActivityOnly the object is activated but stays invisible, since an icon first flies to its place.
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
