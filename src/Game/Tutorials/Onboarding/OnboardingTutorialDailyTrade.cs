namespace Qel.Vo;

/// <summary>The lesson in which the trader comes for the first time.</summary>
public sealed partial class OnboardingTutorialDailyTrade : Tutorial;
