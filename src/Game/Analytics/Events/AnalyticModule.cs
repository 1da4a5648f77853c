namespace Qel.Vo;

/// <summary>Where an event goes. Firebase gets all of them.</summary>
[Flags]
public enum AnalyticModule
{
    Firebase = 0,
    Adjust = 1,
    Facebook = 2,
    KAdsEverywhere = Adjust,
    All = Adjust | Facebook,
}
