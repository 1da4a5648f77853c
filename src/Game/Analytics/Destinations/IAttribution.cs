namespace Qel.Vo;

/// <summary>The service that knows which campaign brought a player.</summary>
public interface IAttribution
{
    static IAttribution? Service { get; set; }

    void Start(string appToken, bool isProduction);

    void Track(AttributionEvent attributionEvent);

    /// <summary>Where this device gets its push messages; never logged.</summary>
    void SetDeviceToken(string token);
}
