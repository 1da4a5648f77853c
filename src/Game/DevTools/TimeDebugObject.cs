namespace Qel.Utils;

/// <summary>Stops a measured block when it is disposed.</summary>
public sealed class TimeDebugObject(string blockName) : IDisposable
{
    public void Dispose() => TimeDebugger.StopBlock(blockName, false, 0);
}
