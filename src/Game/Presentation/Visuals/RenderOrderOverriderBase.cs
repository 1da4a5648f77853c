namespace Qel.Vo;

/// <summary>Takes the order of its object's row, some steps before or behind.</summary>
public abstract class RenderOrderOverriderBase : Component
{
    internal int _orderOffset;

    public void SetRenderOrder(int order, bool useOffset) => ApplyNewOrder(useOffset ? order + _orderOffset : order);

    public abstract void ApplyNewOrder(int order);
}
