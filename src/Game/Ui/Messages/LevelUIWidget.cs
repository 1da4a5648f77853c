namespace Qel.Vo;

/// <summary>Says which level this is.</summary>
public sealed class LevelUIWidget : Component
{
    readonly Text _level = Number("");

    public LevelUIWidget() => Build(_level);

    protected override void OnCreated() => _level.Content = GameLevelManager.CurLevelID.ToString(CultureInfo.InvariantCulture);
}
