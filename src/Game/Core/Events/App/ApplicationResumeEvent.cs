namespace Qel.Vo;

public sealed class ApplicationResumeEvent(long passedTimestamp) : EventBase
{
    public long PassedTimestamp { get; } = passedTimestamp;
}
