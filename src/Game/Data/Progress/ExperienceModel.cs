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
    public bool IsMaxLevelReached => _curLevel == ProfileLevelConfigStorage.Instance.MaxLevel;

    public static Sequence? GetLevelUpAnimation() => default;

    public void Init(bool isNewCreatedObject) => _curLevel = Math.Max(_curLevel, 1);

    public void Init(int startExpirience) => _experience = _curLevelExp = startExpirience;

    public void Dispose() { }

    public int GetNextLevelExpNeeded() => default;

    public int GetExpToLevelUp() => default;

    public bool TryAddExperience(int amount) => default;

    public Sequence? AddExperienceAnimated(int amount, Vector2 screenPos, bool forceFake) => default;

    public int CalculateNewLevel() => _curLevel;

    public void ConfirmLevelUp(int newLevel) { }

    public void TryShowNextLevelWindow() { }
}
