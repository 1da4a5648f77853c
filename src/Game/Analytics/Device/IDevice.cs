namespace KRV;

/// <summary>Functions that depend on the device.</summary>
public interface IDevice
{
    static IDevice? Service { get; set; }

    /// <summary>Identifies the device for advertising. Empty while the id is not known.</summary>
    string AdvertisingId { get; }

    /// <summary>True when the player has limited ad tracking.</summary>
    bool IsAdTrackingLimited { get; }

    /// <summary>Whether the needed system services are installed. With showResolveDialog, helps the player to install them.</summary>
    bool CheckServices(bool showResolveDialog);

    /// <summary>Shows a page inside the game until the player closes it. False when the page cannot be shown.</summary>
    Task<bool> ShowPage(Uri address);

    /// <summary>Completes when the player has closed the message.</summary>
    Task ShowMessage(string title, string text);
}
