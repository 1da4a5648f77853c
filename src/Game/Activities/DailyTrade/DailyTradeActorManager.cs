namespace Qel.Vo;

/// <summary>Knows what lies in the camp that the trader wants.</summary>
public sealed partial class DailyTradeActorManager : IDisposable
{
    public void Dispose() { }
}
