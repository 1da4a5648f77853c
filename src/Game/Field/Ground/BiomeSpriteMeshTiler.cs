namespace Qel.Vo;

/// <summary>Tiles a surface with its picture, and does so again when the biome changes the picture.</summary>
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
