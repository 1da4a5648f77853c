namespace Qel.Vo;

[Window("Ui/ProcessLockWidget", WindowType.Widget, 0)]
public sealed partial class ProcessLockWidget : Window
{
    public sealed class ProcessLockWidgetArgs : IWindowArgs
    {
        public string Text { get; set; } = "";
    }
}
