namespace Qel.Vo.UI;

/// <summary>The player has reached a new level. It counts when the screen is closed, and its presents fall onto the field.</summary>
[Window("Ui/LevelUpScreen", WindowType.Window, 5)]
public sealed partial class LevelUpScreen : Window
{
    internal GlobalEnums.OneShotSoundType _sound = GlobalEnums.OneShotSoundType.LevelUp;
    [Inject] internal FieldDropSpawner _fieldDropSpawner = null!;
    [Inject] internal SaveListenerBase _saveListener = null!;
    int _newLevel;

    static ExperienceModel Experience => PlayerProfile.Instance.ExperienceModel;

    /// <summary>Of every level after the first one, up to the second.</summary>
    public static List<DropConfig> GetLevelUpRewards(int curLevel, int targetLevel) =>
        [.. Enumerable.Range(curLevel + 1, Math.Max(0, targetLevel - curLevel)).SelectMany(level => ProfileLevelConfigStorage.Instance.GetLevelUpDrop(level) ?? [])];

    public override void UpdateWindow()
    {
        _newLevel = Experience.CalculateNewLevel();
        _levelText.Content = _newLevel.ToString(CultureInfo.InvariantCulture);
        _rewards.DeactiveAll();
        _sound.Play();
        foreach (var row in GetLevelUpRewards(Experience.CurLevel, _newLevel)) _rewards.GetNext().Configurate(row);
    }

    public override void Hide(bool isClosed)
    {
        if (isClosed) Confirm();
        base.Hide(isClosed);
    }

    protected override void OnCreated() => _closeButton.Click += UIManager.Instance.Hide;

    // The new level and its presents are in the same save.
    void Confirm()
    {
        using (new SaveBlockingTransaction())
        {
            Experience.ConfirmLevelUp(_newLevel);
            foreach (var card in _rewards.ActiveElements().ToArray()) Claim(card);
        }
        _saveListener.StartSaveProcess(false).Forget();
    }

    // One that goes wrong keeps nobody from the others.
    void Claim(LevelUpRewardItem card)
    {
        try { card.ClaimReward(_fieldDropSpawner); }
        catch (Exception e) { Log.Error(e); }
    }
}
