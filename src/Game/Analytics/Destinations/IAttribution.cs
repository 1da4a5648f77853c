namespace Qel.Vo;

/// <summary>A service that finds out which campaign brought a player.</summary>
public interface IAttribution
{
    static IAttribution? Service { get; set; }

    void Start(string appToken, bool isProduction);

    void Track(AttributionEvent attributionEvent);

    /// <summary>The address of this device for push messages. It must not be logged.</summary>
    void SetDeviceToken(string token);
}
