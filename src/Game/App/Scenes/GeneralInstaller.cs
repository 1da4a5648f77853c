namespace Qel.Vo;

/// <summary>The services that live from the first place until the program ends.</summary>
public sealed class GeneralInstaller
{
    static GeneralInstaller? _services;

    /// <summary>Created when the first place opens, because the services need the player's profile and the shop.</summary>
    public static GeneralInstaller Services => _services ??= new();

    public MinigameController MinigameController => field ??= new();
    public BirdsSleepPanelController BirdsSleepPanelController { get; } = new();
    public OffersModule OffersModule { get; } = new();

    /// <summary>Ends the services, so that the next game in the same program gets new ones.</summary>
    public static void Release()
    {
        if (_services is not { } ended) return;
        foreach (var service in (object[])[ended.MinigameController, ended.BirdsSleepPanelController, ended.OffersModule]) EventObserversDisposer.ClearEventObservers(service);
        _services = null;
    }
}
