namespace Qel.Vo;

public static class ExitLevelStateHelper
{
    public static ExitLevelSubprocess? ToSubprocess(this ExitLevelState state) => state switch
    {
        ExitLevelState.Win => new ExitLevelWinSubprocess(),
        ExitLevelState.Clear => new ExitLevelClearSubprocess(),
        ExitLevelState.Suspend => new ExitLevelSubprocessSuspend(),
        _ => null,
    };
}
