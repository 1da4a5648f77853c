namespace Qel.Vo;

/// <summary>A social network that wants to know what its members play.</summary>
public interface ISocialAnalytics
{
    static ISocialAnalytics? Service { get; set; }

    void LogAppEvent(string name, IReadOnlyDictionary<string, object> parameters);

    void LogPurchase(decimal amount, string currency, IReadOnlyDictionary<string, object> parameters);
}
