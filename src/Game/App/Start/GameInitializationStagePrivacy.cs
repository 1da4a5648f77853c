namespace Qel.Vo;

/// <summary>Asks the player to accept the terms, once and again after each change of the terms.</summary>
public sealed class GameInitializationStagePrivacy : GameInitializationStage
{
    const string DevelopmentServerUrl = "https://dev.consent.wrenfield.example/", RegularServerUrl = "https://consent.wrenfield.example/";

    readonly TaskCompletionSource<bool> _passed = new();

    public override Task<bool> ProcessStage()
    {
        var isDevelopment = ApplicationWrapper.CurEnvironment == ApplicationWrapper.Environmennt.Development;
        using var time = new AnalyticLoadFlowEvent(AnalyticLoadFlowEvent.Step.PrivacyInitialized, true);
        PrivacyPolicy.Initialize(new(new(isDevelopment ? DevelopmentServerUrl : RegularServerUrl), new(ApplicationWrapper.PrivacySettingsLink), isDevelopment), TryPassPrivacy);
        return _passed.Task;
    }

    public void TryPassPrivacy()
    {
        var (isGdpr, isUpdated) = (PrivacyPolicy.IsNeedToShowGDPR(), PrivacyPolicy.IsTermsVersionUpdated());
        if (isGdpr || isUpdated || !PrivacyPolicy.IsConfirmed())
            UIManager.Instance.Show<TermsOfUseWindow>(new TermsOfUseWindow.TermsOfUseWindowArg(Pass, isGdpr, isUpdated));
        else Pass();
    }

    // Called even when the answer cannot be stored. The next start then asks again.
    void Pass() => _passed.TrySetResult(true);
}
