namespace Qel.Vo;

/// <summary>Asks before an action that cannot be undone.</summary>
[Window("Ui/GeneralTwoButtonPopup", WindowType.Popup, 0)]
public sealed partial class GeneralTwoButtonPopup : Window
{
    public sealed class GeneralTwoButtonPopupArg(string titleKey, string descriptionKey, string buttonOkKey, Action onButtonOk) : IWindowArgs
    {
        public string TitleKey { get; } = titleKey;
        public string DescriptionKey { get; } = descriptionKey;
        public string ButtonOkKey { get; } = buttonOkKey;
        public Action OnButtonOk { get; } = onButtonOk;
    }

    public override void UpdateWindow()
    {
        var told = (GeneralTwoButtonPopupArg)Arguments!;
        (_title.Content, _description.Content, _buttonOkText.Content) = (Localization.Translate(told.TitleKey), Localization.Translate(told.DescriptionKey), Localization.Translate(told.ButtonOkKey));
        _buttonOk.ForgetClicks();
        _buttonOk.Click += () =>
        {
            // The popup stays open until the action closes it. Further presses do nothing.
            _buttonOk.ForgetClicks();
            told.OnButtonOk();
        };
    }

    protected internal override Standstill Stops => Standstill.Time;
}
