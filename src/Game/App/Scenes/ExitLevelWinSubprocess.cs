namespace Qel.Vo;

/// <summary>The next level opens, and stars that nobody has opened yet come home.</summary>
public sealed class ExitLevelWinSubprocess : ExitLevelSubprocess
{
    static readonly ActorStaticType[] _stars = [ActorStaticType.Star_1, ActorStaticType.purple_star_1, ActorStaticType.purple_star_2];

    public override async Task ProcessExit()
    {
        await base.ProcessExit();
        if (!GameLevelManager.IsCampOrInGameActivity()) new AnalyticEventLevelFinished().SetAsWin().Invoke();
        var profile = PlayerProfile.Instance;
        profile.LevelsModel.CompletesTotalCount++;
        var completed = profile.LevelsModel.OpenNextLevel();
        if (completed is 10 or 30 && $"m_level_{completed}" is var milestone && profile.AnalyticModel.TryCahceSingleTimeEvent(milestone)) new AnalyticEventBase(milestone).Invoke();
        foreach (var kind in _stars)
            foreach (var star in GameLevelManager.CurrentMapData!.StaticObjects.Where(item => item.ObjectType == kind))
                profile.CampModel.UnclaimedTrailerRewards.AddUnclaimed(star);
    }
}
