namespace Qel.Vo;

/// <summary>Starts the next level.</summary>
public sealed class PlayButton : Component
{
    internal Text _level = null!;

    static int Level => PlayerProfile.Instance.LevelsModel.CurrentLevel;

    protected override void OnCreated() => Object.Find<Button>()!.Click += () =>
    {
        if (LevelSettingsStorage.Instance.Exists(Level)) UIManager.Instance.Show<LevelPlayWindow>(new LevelPlayWindowArg(Level));
        else UIManager.Instance.Show<ComingSoonWindow>(new ComingSoonWindowArgs("[ui_wait_for_new_levels]"));
    };

    protected override void OnEnabled() => (_level.Content, _level.Object.Active) = ($"{Level}", GameLevelManager.IsCamp() && LevelSettingsStorage.Instance.Exists(Level));
}
