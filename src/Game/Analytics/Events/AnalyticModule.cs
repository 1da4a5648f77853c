namespace Qel.Vo;

/// <summary>The services that receive an event. Firebase receives all events.</summary>
[Flags]
public enum AnalyticModule
{
    Firebase = 0,
    Adjust = 1,
    Facebook = 2,
    KAdsEverywhere = Adjust,
    All = Adjust | Facebook,
}
