namespace Qel.Vo;

[Window("Ui/NetworkErrorPopup", WindowType.Popup, 0)]
public sealed partial class NetworkErrorPopup : Window
{
    public sealed class NetworkErrorPopupArg(NetworkErrorPopupType type) : IWindowArgs
    {
        public NetworkErrorPopupType Type { get; } = type;
    }
}
