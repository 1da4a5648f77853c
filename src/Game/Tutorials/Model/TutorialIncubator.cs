namespace Qel.Vo;

/// <summary>The first egg in a hatchery.</summary>
public sealed partial class TutorialIncubator : Tutorial;
