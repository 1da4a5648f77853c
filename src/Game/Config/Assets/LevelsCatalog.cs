namespace Qel.Vo;

/// <summary>All places that a player can go to, in the order of play.</summary>
public sealed class LevelsCatalog
{
    internal List<Level> _levels = [];

    public static LevelsCatalog? Instance { get; set; }

    public sealed class Level
    {
        internal int _levelId;
        internal Biome _biome;
        public bool IsNeedGenerateDecoration;
        public bool IsNeedGenerateFlatBorder = true;

        public int LevelId => _levelId;
        public Biome Biome => _biome;
    }

    public Level? GetLevel(int id) => _levels.Find(level => level.LevelId == id);
}
