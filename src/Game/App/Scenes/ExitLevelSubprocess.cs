namespace Qel.Vo;

/// <summary>What happens when a level is left. It is still the current one meanwhile; the next visit begins anew. Places that the player returns to stay as they are.</summary>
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
