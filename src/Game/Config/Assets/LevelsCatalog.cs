namespace Qel.Vo;

/// <summary>All places of the game, in the order of play.</summary>
public sealed class LevelsCatalog
{
    internal List<Level> _levels = [];

    public static LevelsCatalog? Instance { get; set; }

    public LevelPreset? CampPreset { get; private set; }

    public sealed class Level
    {
        internal int _levelId;
        internal Biome _biome;
        internal string _levelPresetResource = "";
        internal string _environmentSceneName = "";
        public bool IsNeedGenerateDecoration;
        public bool IsNeedGenerateFlatBorder = true;

        public int LevelId => _levelId;
        public Biome Biome => _biome;
        public string LevelPresetResourcePath => _levelPresetResource;
        public string EnvironmentSceneName => _environmentSceneName;

        /// <summary>Makes a new copy with each call, since the map changes during play.</summary>
        public LevelPreset? LoadLevelPreset() => string.IsNullOrWhiteSpace(_levelPresetResource)
            ? throw new InvalidOperationException($"Level ID: {LevelId} has invalid preset resource path.")
            : Store.New<LevelPreset>(_levelPresetResource);
    }

    public Task Init()
    {
        CampPreset = GetLevel(GameLevelManager.CampLevelID)?.LoadLevelPreset();
        return Task.CompletedTask;
    }

    public Level? GetLevel(int id) => _levels.Find(level => level.LevelId == id);
}
