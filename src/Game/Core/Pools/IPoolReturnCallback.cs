namespace Qel.Utils.Pool;

public interface IPoolReturnCallback
{
    /// <summary>Runs when it comes back to its SimpleStackPool.</summary>
    void OnReturnToPool();
}
