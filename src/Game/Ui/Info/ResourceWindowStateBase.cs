namespace Qel.Vo;

/// <summary>The texts that explain one resource.</summary>
public abstract class ResourceWindowStateBase(ResourceType resource, string titleKey, string[] howToGet, string[] whereToSpend)
{
    internal ResourceType Resource => resource;

    public void Enable(ResourceInfoWindow window)
    {
        var icon = Storage.UIStorage.Instance.GetStorageData(resource) ?? default;
        (window.ResourceIcon.Sprite, window.BarIcon.Sprite) = (icon, icon);
        SetTexts(window.HowToGetTexts, howToGet);
        SetTexts(window.WhereToSpendTexts, whereToSpend);
        window.TiteText.Content = LocalizationManager.Instance.Translate(titleKey);
        var (amount, most) = (PlayerProfile.Instance.ResourcesModel[resource], PlayerProfile.Instance.ResourcesModel.GetResourceMaxValue(resource));
        window.BarText.Content = $"{ResourceItem.Amount(amount)}/{ResourceItem.Amount(most)}";
        window.ProgressBar.Value = most > 0 ? amount / (float)most : 0;
    }

    static void SetTexts(ResourceInfoWindowTooltip[] lines, string[] keys)
    {
        foreach (var (i, line) in lines.Index()) line.SetText(i < keys.Length ? LocalizationManager.Instance.Translate(keys[i]) : "");
    }
}
