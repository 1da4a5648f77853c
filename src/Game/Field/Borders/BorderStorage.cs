namespace Qel.Vo;

/// <summary>Sprites for cells of water, found by the set of neighbours that are land.</summary>
public sealed class BorderStorage
{
    internal List<BorderSpriteData> _borderSpriteDatas = [];

    public sealed record BorderSpriteData(int[] Directions, BorderSpriteData.BorderSprite[] Sprites)
    {
        public readonly record struct BorderSprite(Biome Biome, Sprite Sprite);

        public bool HaveDirection(int direction) => Array.IndexOf(Directions, direction) >= 0;

        public bool HaveSpriteByBiome(Biome biome) => Array.Exists(Sprites, sprite => sprite.Biome == biome);

        public Sprite GetSprite(Biome biome) => Array.Find(Sprites, sprite => sprite.Biome == biome).Sprite;
    }

    /// <summary>The sprites of all entries that contain exactly this set of neighbours, in the order of the entries.</summary>
    public List<Sprite> GetSpritesForDirection(int direction)
    {
        var biome = GameLevelManager.CurLevelInstance?.LevelBiome ?? default;
        var found = new List<Sprite>();
        foreach (var data in _borderSpriteDatas)
            if (data.HaveDirection(direction) && data.HaveSpriteByBiome(biome)) found.Add(data.GetSprite(biome));
        return found;
    }
}
