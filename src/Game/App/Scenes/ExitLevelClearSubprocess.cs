namespace Qel.Vo;

/// <summary>Used when the player gives up a level or restarts it.</summary>
public sealed class ExitLevelClearSubprocess : ExitLevelSubprocess
{
    public override async Task ProcessExit()
    {
        await base.ProcessExit();
        if (PlayerProfile.Instance.LevelsModel.GetCurrentLevelData() is { } level) level.IsWisited = false;
    }
}
