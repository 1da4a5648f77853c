namespace Qel.Vo;

/// <summary>What lies on a cell of water, by the neighbours that are land.</summary>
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

    /// <summary>Those of every entry that names exactly this set, in their order.</summary>
    public List<Sprite> GetSpritesForDirection(int direction)
    {
        var biome = GameLevelManager.CurLevelInstance?.LevelBiome ?? default;
        var found = new List<Sprite>();
        foreach (var data in _borderSpriteDatas)
            if (data.HaveDirection(direction) && data.HaveSpriteByBiome(biome)) found.Add(data.GetSprite(biome));
        return found;
    }
}
