namespace Qel.Vo;

/// <summary>Resets a level that the player leaves. The camp and the trips keep their state. Runs before the current level changes.</summary>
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
