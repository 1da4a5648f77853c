namespace Qel.Vo;

/// <summary>Numbers and dates are written the same way everywhere.</summary>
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
