namespace Qel.Vo;

/// <summary>The level is given up, or begun again.</summary>
public sealed class ExitLevelClearSubprocess : ExitLevelSubprocess
{
    public override async Task ProcessExit()
    {
        await base.ProcessExit();
        if (PlayerProfile.Instance.LevelsModel.GetCurrentLevelData() is { } level) level.IsWisited = false;
    }
}
