namespace Qel.Utils.Pool;

public interface IPoolInitable
{
    /// <summary>Runs once, when a UIListPool has made it.</summary>
    void InitPoolElement();
}
