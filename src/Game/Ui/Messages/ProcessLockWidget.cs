namespace Qel.Vo;

/// <summary>Blocks all touches while the game waits for a task.</summary>
[Window("Ui/ProcessLockWidget", WindowType.Widget, 0)]
public sealed partial class ProcessLockWidget : Window
{
    Routine? _dots;

    public sealed class ProcessLockWidgetArgs : IWindowArgs
    {
        public string Text { get; set; } = "";
    }

    public override void UpdateWindow()
    {
        _dots?.Stop();
        _dots = Run(_textDotAnimation.DotAnimationRoutine((Arguments as ProcessLockWidgetArgs)?.Text ?? ""));
    }
}
