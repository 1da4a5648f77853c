/*
 * Collects experience and turns it into camp levels in two steps. TryAddExperience raises the
 * lifetime total and the progress within the level, then opens the level-up screen once the
 * progress is enough. The level itself moves only in ConfirmLevelUp, which takes the level to
 * reach, such as the result of CalculateNewLevel, and pays for each step from the progress. Until
 * then the progress can exceed what the next level needs.
 */
namespace Qel.Vo.Common.Data;

[Serializable]
public sealed class ExperienceModel : IPlayerModel
{
    int _experience;
    int _curLevel;
    int _curLevelExp;

    public int TotalExperience => _experience;
    public int CurLevel => _curLevel;
    public int CurLevelExp => _curLevelExp;
    public bool IsMaxLevelReached => _curLevel >= ProfileLevelConfigStorage.Instance.MaxLevel;

    /// <summary>
    /// Levels start at 1, so a fresh record with 0 is lifted and a saved level is kept.
    /// </summary>
    public void Init(bool isNewCreatedObject) => _curLevel = Math.Max(_curLevel, 1);

    /// <summary>
    /// Sets the total and the progress to the same amount, without events and without touching the
    /// level.
    /// </summary>
    public void Init(int startExpirience) => _experience = _curLevelExp = startExpirience;

    public void Dispose() { }

    /// <summary>0 at the last level.</summary>
    public int GetNextLevelExpNeeded() => NeededFor(_curLevel + 1) ?? 0;

    /// <summary>
    /// Progress can be above the need while a level-up waits for confirmation, and the result is
    /// then 0 instead of negative.
    /// </summary>
    public int GetExpToLevelUp() => Math.Max(0, GetNextLevelExpNeeded() - _curLevelExp);

    /// <summary>The level changes later, when the level-up screen closes.</summary>
    public bool TryAddExperience(int amount)
    {
        if (amount == 0 || !OnboardingController.IsExperienceAvailable || IsMaxLevelReached) return false;
        _experience += amount;
        _curLevelExp += amount;
        Log.Info($"Expirinece added {amount} progress: {_curLevelExp}/{GetNextLevelExpNeeded()}");
        TryShowNextLevelWindow();
        new ExperienceUpdateEvent().Invoke();
        return true;
    }

    /// <summary>The level that the current experience is enough for. It can be several levels higher.</summary>
    public int CalculateNewLevel()
    {
        var (level, experience) = (_curLevel, _curLevelExp);
        // If levels 4 and 5 cost 100 and 120, a player at level 3 with 250 goes to 150, then 30,
        // and gets level 5 if level 6 costs more than 30. A level without a config ends the loop.
        while (NeededFor(level + 1) is { } needed && experience >= needed)
        {
            experience -= needed;
            level++;
        }
        return level;
    }

    public void ConfirmLevelUp(int newLevel)
    {
        var old = _curLevel;
        while (_curLevel < newLevel)
        {
            // The cost is looked up from the current level, so it must be paid before the level
            // goes up.
            _curLevelExp -= GetNextLevelExpNeeded();
            _curLevel++;
        }
        new ExperienceLevelUpdateEvent(old, newLevel).Invoke();
        new AnalyticCampLevelUp(newLevel, _curLevelExp).Invoke();
    }

    public void TryShowNextLevelWindow()
    {
        // Past the last level the need is 0, which any progress would meet, so the first check
        // keeps the screen from opening there.
        if (IsMaxLevelReached || _curLevelExp < GetNextLevelExpNeeded()) return;
        var windows = UIManager.Instance;
        // Experience can arrive again before the level-up is confirmed, so a screen that is open,
        // queued or prepared is not requested twice.
        if (!windows.IsWindowActiveOrBuffered<LevelUpScreen>(false) && !windows.Stack.IsWindowPrepared<LevelUpScreen>()) windows.Show<LevelUpScreen>();
    }

    static int? NeededFor(int level) => ProfileLevelConfigStorage.Instance.GetLevelConfig(level)?.required_expirience;
}
