namespace Qel.Vo;

public abstract class StatMonitorBase : Component, IFrame
{
    readonly Text _label = Line("").Aligned(Left);

    protected StatMonitorBase() => Build(_label.Height(22));

    protected abstract string Value { get; }

    void IFrame.OnFrame() => _label.Content = Value;
}
