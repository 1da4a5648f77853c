namespace Qel.Vo;

/// <summary>Handles each event after it was passed to the services, and may send others.</summary>
public interface IAnalyticEventPostprocess
{
    void OnEventPostprocess(AnalyticEventBase analyticEvent);
}
