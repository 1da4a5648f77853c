namespace Qel.Vo;

/// <summary>The lesson in which coins get a place of their own.</summary>
public sealed partial class OnboardingTutorialBuildCoinStorage : Tutorial;
