namespace Qel.Vo;

/// <summary>Shows the amount of one resource. On a trip, coins and stones are those of the trip.</summary>
public class ResourceItem : Component, IAnimationCallbackReceiver
{
    internal ResourceType _resourceType;
    internal Picture? _icon;
    internal Text? _text;
    static readonly NumberFormatInfo _grouped = new() { NumberGroupSeparator = "\u2009" };

    public ResourceType ResourceType => GameLevelManager.GetInGameActivity().GetIngameActivityCurrency(_resourceType);

    public int GetCurrentValue() => PlayerProfile.Instance.ResourcesModel[ResourceType];

    public int GetMaxValue() => PlayerProfile.Instance.ResourcesModel.GetResourceMaxValue(ResourceType);

    public virtual void UpdateValues() { }

    public virtual Tween? DisplayChanges(bool immediately) => null;

    /// <summary>Updates the value with an animation, or at once while the counter is not visible.</summary>
    public virtual Tween? UpdateValuesAnimated(bool immediately)
    {
        UpdateValues();
        return DisplayChanges(immediately || !Object.IsAwake);
    }

    /// <summary>Formats a number with separated thousands.</summary>
    internal static string Amount(int count) => count.ToString("#,0", _grouped);

    public virtual void SetText(string text)
    {
        if (_text != null) _text.Content = text;
    }
}
