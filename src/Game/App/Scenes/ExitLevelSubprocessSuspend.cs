namespace Qel.Vo;

/// <summary>Leaves a level without resetting it, so that the player can continue later.</summary>
public sealed class ExitLevelSubprocessSuspend : ExitLevelSubprocess
{
    public override Task ProcessExit()
    {
        if (!GameLevelManager.IsCampOrInGameActivity()) new AnalyticEventLevelFinished().Invoke();
        return Task.CompletedTask;
    }
}
