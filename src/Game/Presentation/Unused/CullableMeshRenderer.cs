namespace Qel.Vo;

/// <summary>Only the picture sleeps; what else stands on its object goes on.</summary>
public sealed class CullableMeshRenderer : CullableArea
{
    public required Figure _meshRenderer { internal get; init; }

    protected override void Show(bool isSeen)
    {
        if (_meshRenderer.IsAlive()) _meshRenderer.Enabled = isSeen;
    }
}
