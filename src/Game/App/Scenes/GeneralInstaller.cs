namespace Qel.Vo;

/// <summary>The services that stay from the first place to the end of the program.</summary>
public sealed class GeneralInstaller
{
    /// <summary>Made when the first place opens: the profile and the shop's modules stand by then.</summary>
    public static GeneralInstaller Services => field ??= new();

    public MinigameController MinigameController => field ??= new();
    public BirdsSleepPanelController BirdsSleepPanelController { get; } = new();
    public OffersModule OffersModule { get; } = new();
}
