namespace Qel.Vo;

/// <summary>Sets the invariant culture, so that numbers and dates have the same format on every machine.</summary>
public sealed class GameInitializationStageEnvironment : GameInitializationStage
{
    public override Task<bool> ProcessStage()
    {
        LocalizationManager.CurrentSystemLocalization = CultureInfo.CurrentUICulture.Name;
        CultureInfo.CurrentCulture = CultureInfo.CurrentUICulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.DefaultThreadCurrentUICulture = CultureInfo.InvariantCulture;
        AndroidNativeTools.CheckGoogleApiAvailability(showResolveDialog: true);
        return Task.FromResult(true);
    }
}
