namespace Qel.Vo;

/// <summary>Leads from the last goal to the feast.</summary>
public sealed class LevelWinProcess
{
    public IEnumerator<Wait> StartWinProcess(bool withDelay) { yield break; }
}
