namespace Qel.Events;

public sealed class ContextTutorialComplete(ContextTutors contextTutor) : EventBase
{
    public ContextTutors ContextTutor { get; } = contextTutor;
}
