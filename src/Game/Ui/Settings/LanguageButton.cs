namespace Qel.Vo;

/// <summary>The button for one language. It is green while its language is selected.</summary>
public sealed class LanguageButton : Component
{
    readonly Text _textChosenButton = Label(""), _textUnChosenButton = Label("");
    readonly ButtonWidget _chosenContainer, _unChosenContainer;
    Language _currentLanguage;

    internal LanguageButton()
    {
        Build(Layers([_chosenContainer = LeafButton([_textChosenButton]).Fill(), _unChosenContainer = Button([_textUnChosenButton]).Fill()]).Height(66));
        _chosenContainer.Click += ButtonClick;
        _unChosenContainer.Click += ButtonClick;
    }

    public void SetButtonLanguage(LanguageInfo ingameLanguage)
    {
        _currentLanguage = ingameLanguage.Language;
        _textChosenButton.Content = _textUnChosenButton.Content = ingameLanguage.LanguageName;
        Active(_currentLanguage == LocalizationManager.CurrentLanguage);
    }

    public void Active(bool isActive) => (_chosenContainer.Object.Active, _unChosenContainer.Object.Active) = (isActive, !isActive);

    public void ButtonClick() => LocalizationManager.Instance.ChangeLanguage(_currentLanguage);
}
