namespace Qel.Vo;

/// <summary>Applies the order to a single drawn component.</summary>
public sealed class RenderOrderOverrider : RenderOrderOverriderBase
{
    internal Drawn? _renderer;

    public override void ApplyNewOrder(int order)
    {
        if (!_renderer.IsAlive()) _renderer = Object.Find<Drawn>();
        if (_renderer != null) _renderer.Order = order;
    }
}
