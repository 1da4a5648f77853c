namespace Qel.Vo;

/// <summary>Keeps a surface full of its picture, also after the biome has changed it.</summary>
public sealed class BiomeSpriteMeshTiler(BiomeObject biome, Figure? spriteRenderer) : Component
{
    internal Vector2 _tiling = new(100, 100);

    public void SetSize()
    {
        if (spriteRenderer != null) spriteRenderer.Repeat = _tiling;
    }

    protected override void OnCreated()
    {
        biome.OnBiomeSetCompleted = SetSize;
        SetSize();
    }
}
