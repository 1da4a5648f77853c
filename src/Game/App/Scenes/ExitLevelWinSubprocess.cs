namespace Qel.Vo;

/// <summary>Opens the next level, and sends unopened stars to the camp.</summary>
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

    // When the field was full, stars ended up in bubbles.
    static IEnumerable<ActorItemData> StarsOf(MapData map) =>
        map.StaticObjects.Concat(map.DynamicObjects.OfType<DynamicBubbleItemData>().SelectMany(bubble => bubble.Actors)).Where(IsStar);

    static bool IsStar(ActorItemData item) => item is PurpleStarItemData or StaticItemData
    {
        ObjectType: ActorStaticType.Star_1 or ActorStaticType.Star_2 or ActorStaticType.Star_3 or ActorStaticType.Star_4 or ActorStaticType.Star_5 or ActorStaticType.Star_6,
    };
}
