namespace Qel.Vo;

/// <summary>Resets a level when the player leaves it, while it is still the current level. The camp and the trips keep their state.</summary>
public class ExitLevelSubprocess
{
    public virtual Task ProcessExit()
    {
        if (GameLevelManager.IsCampOrInGameActivity()) return Task.CompletedTask;
        GameLevelManager.GetPlayerLevelData()?.ResetLevelProgress();
        RemoteSaveManager.Instance?.ClearLevel(GameLevelManager.CurLevelID);
        return Task.CompletedTask;
    }
}
