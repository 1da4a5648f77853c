namespace Qel.Vo;

/// <summary>Sees each event after the services did, and may raise others.</summary>
public interface IAnalyticEventPostprocess
{
    void OnEventPostprocess(AnalyticEventBase analyticEvent);
}
