namespace Qel.Vo;

/// <summary>The prizes of a trip, in a long row.</summary>
public partial class TrophyRoadWindow : Window;
