namespace Qel.Vo;

/// <summary>One more card for a won level, for whoever watches a video.</summary>
public sealed partial class LevelRewardCardAd : AdButtonBase;
