namespace Qel.Vo;

/// <summary>Greets players who have been away.</summary>
public sealed class RewardComebackManager : IDisposable
{
    public void Dispose() { }
}
