namespace Qel.Vo;

/// <summary>One layer of a tile's look.</summary>
public abstract class GroundVisualElementBase : Component
{
    public GroundVisual GroundVisual { get; private set; } = null!;

    public virtual void Configurate(GroundVisual groundVisual) => GroundVisual = groundVisual;

    public abstract IEnumerator<Wait> UpdateVisual();
}
