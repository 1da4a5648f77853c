namespace KRV;

/// <summary>What only the machine can tell or show.</summary>
public interface IDevice
{
    static IDevice? Service { get; set; }

    /// <summary>Tells this device from others for those who advertise; empty where there is none.</summary>
    string AdvertisingId { get; }

    /// <summary>The player does not want to be followed by it.</summary>
    bool IsAdTrackingLimited { get; }

    /// <summary>Whether the services are there that the game's makers rely on. When asked to, it helps the player to get them.</summary>
    bool CheckServices(bool showResolveDialog);

    /// <summary>Shows a page inside the game, until the player closes it; false when it knows no such page.</summary>
    Task<bool> ShowPage(Uri address);

    /// <summary>Done when the player has read it.</summary>
    Task ShowMessage(string title, string text);
}
