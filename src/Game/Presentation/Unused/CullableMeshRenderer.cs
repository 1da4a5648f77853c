namespace Qel.Vo;

/// <summary>Switches only the figure off; other components of the object go on.</summary>
public sealed class CullableMeshRenderer : CullableArea
{
    public required Figure _meshRenderer { internal get; init; }

    protected override void Show(bool isSeen)
    {
        if (_meshRenderer.IsAlive()) _meshRenderer.Enabled = isSeen;
    }
}
