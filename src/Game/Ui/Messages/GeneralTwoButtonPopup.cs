namespace Qel.Vo;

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
}
