namespace Qel.Utils.Pool;

public interface IPoolInitable
{
    /// <summary>Called once, after a UIListPool has created the element.</summary>
    void InitPoolElement();
}
