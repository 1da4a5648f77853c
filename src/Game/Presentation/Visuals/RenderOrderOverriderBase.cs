namespace Qel.Vo;

/// <summary>Receives the order of the object's row, with an optional offset.</summary>
public abstract class RenderOrderOverriderBase : Component
{
    internal int _orderOffset;

    public void SetRenderOrder(int order, bool useOffset) => ApplyNewOrder(useOffset ? order + _orderOffset : order);

    public abstract void ApplyNewOrder(int order);
}
