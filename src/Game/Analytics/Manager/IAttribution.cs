namespace Qel.Vo;

/// <summary>The service that knows which campaign brought a player.</summary>
public interface IAttribution
{
    static IAttribution? Service { get; set; }

    /// <summary>Where this device gets its push messages; never logged.</summary>
    void SetDeviceToken(string token);
}
