namespace Qel.Vo;

/// <summary>What stands round the field while one plays.</summary>
public partial class GameSceneUI : Window;
