namespace Qel.Vo.UI;

/// <summary>Announces a new level of the player. When it closes, the level counts and the rewards are given.</summary>
[Window("Ui/LevelUpScreen", WindowType.Window, 5)]
public sealed partial class LevelUpScreen : Window
{
    internal GlobalEnums.OneShotSoundType _sound = GlobalEnums.OneShotSoundType.LevelUp;
    [Inject] internal FieldDropSpawner _fieldDropSpawner = null!;
    [Inject] internal SaveListenerBase _saveListener = null!;

    // Holds back the reward of a quest that a bird completes now, which would push this screen away before its rewards are taken.
    readonly UiWindowFilterSkipWindows _laterWindows = new(typeof(QuestCompleteWindow));
    int _newLevel;

    static ExperienceModel Experience => PlayerProfile.Instance.ExperienceModel;

    /// <summary>The rewards of all levels above curLevel, up to targetLevel.</summary>
    public static List<DropConfig> GetLevelUpRewards(int curLevel, int targetLevel) =>
        [.. Enumerable.Range(curLevel + 1, Math.Max(0, targetLevel - curLevel)).SelectMany(level => ProfileLevelConfigStorage.Instance.GetLevelUpDrop(level) ?? [])];

    public override void UpdateWindow()
    {
        _newLevel = Experience.CalculateNewLevel();
        _levelText.Content = _newLevel.ToString(CultureInfo.InvariantCulture);
        _rewards.DeactiveAll();
        _sound.Play();
        foreach (var same in GetLevelUpRewards(Experience.CurLevel, _newLevel).GroupBy(row => row.StaticDrop)) _rewards.GetNext().Configurate(same.Key, same.Sum(row => row.Value));
    }

    public override void Hide(bool isClosed)
    {
        if (isClosed) Confirm();
        base.Hide(isClosed);
    }

    protected override void OnCreated() => _closeButton.Click += UIManager.Instance.Hide;

    protected override void OnShow() => UIManager.Instance.UiFilter.AddProcessFilter(_laterWindows);

    protected override void OnHide() => UIManager.Instance.UiFilter.RemoveProcessFilter(_laterWindows);

    // Puts the new level and its rewards into the same save.
    void Confirm()
    {
        using (new SaveBlockingTransaction())
        {
            Experience.ConfirmLevelUp(_newLevel);
            foreach (var card in _rewards.ActiveElements().ToArray()) Claim(card);
        }
        _saveListener.StartSaveProcess(false).Forget();
    }

    // When one reward fails, the others are still given.
    void Claim(LevelUpRewardItem card)
    {
        try { card.ClaimReward(_fieldDropSpawner); }
        catch (Exception e) { Log.Error(e); }
    }
}
