namespace Qel.Vo;

/// <summary>A social network that receives events and purchases.</summary>
public interface ISocialAnalytics
{
    static ISocialAnalytics? Service { get; set; }

    void LogAppEvent(string name, IReadOnlyDictionary<string, object> parameters);

    void LogPurchase(decimal amount, string currency, IReadOnlyDictionary<string, object> parameters);
}
