namespace Qel.Vo;

/// <summary>The list of languages, each with its own name for itself.</summary>
[Window("Ui/LanguageWindow", WindowType.Popup, 0)]
public sealed partial class LanguageWindow : Window
{
    protected internal override Standstill Stops => Standstill.Gameplay | Standstill.Time;

    public override void UpdateWindow()
    {
        foreach (var info in LocalizationManager.IngameLanguages) _poolButton.GetNext().SetButtonLanguage(info);
        Layout.Rebuild(_layout);
        _poolButton.DeactNonActive();
    }
}
