namespace Qel.Vo;

/// <summary>The next level opens, and stars that nobody has opened yet come home.</summary>
public sealed class ExitLevelWinSubprocess : ExitLevelSubprocess
{
    public override async Task ProcessExit()
    {
        await base.ProcessExit();
        if (!GameLevelManager.IsCampOrInGameActivity()) new AnalyticEventLevelFinished().SetAsWin().Invoke();
        var profile = PlayerProfile.Instance;
        profile.LevelsModel.CompletesTotalCount++;
        var completed = profile.LevelsModel.OpenNextLevel();
        if (completed is 10 or 30 && $"m_level_{completed}" is var milestone && profile.AnalyticModel.TryCahceSingleTimeEvent(milestone)) new AnalyticEventBase(milestone).Invoke();
        foreach (var star in StarsOf(GameLevelManager.CurrentMapData!)) profile.CampModel.UnclaimedTrailerRewards.AddUnclaimed(star);
    }

    // Where the field was full they float in bubbles.
    static IEnumerable<ActorItemData> StarsOf(MapData map) =>
        map.StaticObjects.Concat(map.DynamicObjects.OfType<DynamicBubbleItemData>().SelectMany(bubble => bubble.Actors)).Where(IsStar);

    static bool IsStar(ActorItemData item) => item is PurpleStarItemData or StaticItemData
    {
        ObjectType: ActorStaticType.Star_1 or ActorStaticType.Star_2 or ActorStaticType.Star_3 or ActorStaticType.Star_4 or ActorStaticType.Star_5 or ActorStaticType.Star_6,
    };
}
