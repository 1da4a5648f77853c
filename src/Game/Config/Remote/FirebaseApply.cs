namespace Qel.Vo.Configs;

/// <summary>Hands the defaults of newly read tables to the remote configuration, without holding up the start for long.</summary>
public sealed class FirebaseApply
{
    /// <summary>In milliseconds.</summary>
    public const int Timeout = 1000;

    /// <summary>Goes on after the time-out, while a slow service still takes them.</summary>
    public async Task Apply()
    {
        try { await FirebaseConfigs.ApplyDefault().WaitAsync(TimeSpan.FromMilliseconds(Timeout), Clock.Real); }
        catch (TimeoutException) { Log.Info("The remote configuration takes its defaults later"); }
        catch (Exception e) { Log.Error(e); }
    }
}
