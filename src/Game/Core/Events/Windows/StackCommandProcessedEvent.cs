namespace Qel.Vo.Events;

public sealed class StackCommandProcessedEvent : EventBase
{
    public UICommand UICommand { get; set; } = null!;

    public void Invoke(UICommand uiCommand)
    {
        UICommand = uiCommand;
        Invoke();
    }
}
