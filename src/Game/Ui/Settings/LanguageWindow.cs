namespace Qel.Vo;

/// <summary>All languages, each in its own words.</summary>
[Window("Ui/LanguageWindow", WindowType.Popup, 0)]
public sealed partial class LanguageWindow : Window
{
    public override void UpdateWindow()
    {
        foreach (var info in LocalizationManager.IngameLanguages) _poolButton.GetNext().SetButtonLanguage(info);
        Layout.Rebuild(_layout);
        _poolButton.DeactNonActive();
    }
}
