namespace Qel.Utils.Pool;

public interface IPoolReturnCallback
{
    /// <summary>Called when the object returns to its SimpleStackPool.</summary>
    void OnReturnToPool();
}
