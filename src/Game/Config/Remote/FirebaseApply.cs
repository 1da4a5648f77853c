namespace Qel.Vo.Configs;

/// <summary>Passes the defaults from new tables to the remote configuration, without delaying the start for long.</summary>
public sealed class FirebaseApply
{
    /// <summary>The longest delay in milliseconds.</summary>
    public const int Timeout = 1000;

    /// <summary>Returns after the timeout even when the service is still busy with the defaults.</summary>
    public async Task Apply()
    {
        try { await FirebaseConfigs.ApplyDefault().WaitAsync(TimeSpan.FromMilliseconds(Timeout), Clock.Real); }
        catch (TimeoutException) { Log.Info("The remote configuration takes its defaults later"); }
        catch (Exception e) { Log.Error(e); }
    }
}
