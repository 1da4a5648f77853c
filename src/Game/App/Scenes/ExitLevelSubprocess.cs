namespace Qel.Vo;

/// <summary>What happens when a level is left. It is still the current one meanwhile; the next visit begins anew.</summary>
public class ExitLevelSubprocess
{
    public virtual Task ProcessExit()
    {
        GameLevelManager.GetPlayerLevelData()?.ResetLevelProgress();
        if (!GameLevelManager.IsCamp()) RemoteSaveManager.Instance?.ClearLevel(GameLevelManager.CurLevelID);
        return Task.CompletedTask;
    }
}
