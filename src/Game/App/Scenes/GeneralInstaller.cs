namespace Qel.Vo;

/// <summary>The services that stay from the first place to the end of the program.</summary>
public sealed class GeneralInstaller
{
    static GeneralInstaller? _services;

    /// <summary>Made when the first place opens: the profile and the shop's modules stand by then.</summary>
    public static GeneralInstaller Services => _services ??= new();

    public MinigameController MinigameController => field ??= new();
    public BirdsSleepPanelController BirdsSleepPanelController { get; } = new();
    public OffersModule OffersModule { get; } = new();

    /// <summary>A game that starts later in the same program has its own.</summary>
    public static void Release()
    {
        if (_services is not { } ended) return;
        foreach (var service in (object[])[ended.MinigameController, ended.BirdsSleepPanelController, ended.OffersModule]) EventObserversDisposer.ClearEventObservers(service);
        _services = null;
    }
}
