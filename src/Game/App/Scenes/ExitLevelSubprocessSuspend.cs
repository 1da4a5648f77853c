namespace Qel.Vo;

/// <summary>The level stays as it is.</summary>
public sealed class ExitLevelSubprocessSuspend : ExitLevelSubprocess
{
    public override Task ProcessExit()
    {
        if (!GameLevelManager.IsCampOrInGameActivity()) new AnalyticEventLevelFinished().Invoke();
        return Task.CompletedTask;
    }
}
