namespace Qel.Vo;

/// <summary>The card for one of two saves, with its progress and date.</summary>
public sealed partial class SaveMergeCard : Component
{
    PlayerProfile? saveProfile;
    string _titleKey = "";

    /// <summary>Whether the first save has more progress than the second.</summary>
    public static bool operator >(SaveMergeCard one, SaveMergeCard other) => one.Progress.CompareTo(other.Progress) > 0;

    public static bool operator <(SaveMergeCard one, SaveMergeCard other) => other > one;

    (int Points, int Level) Progress => saveProfile is { } save ? (save.CampModel.BirdPointModel.BirdPoints, save.LevelsModel.LastCompletedLevel) : default;

    public void Configurate(Action onButtonClick)
    {
        _button.Click += onButtonClick;
        _recommendedButton.Click += onButtonClick;
    }

    public void SetSave(PlayerProfile profile, bool isCurrent)
    {
        saveProfile = profile;
        var key = isCurrent ? "save_merge_window_current_game" : "save_merge_window_cloud_save";
        _title.Content = Translate(_titleKey = $"[{key}]");
        _buttonText.Content = _recommendedText.Content = Translate($"[{key}_button]");
        _saveTime.Content = isCurrent ? Translate("[win_saves_now]") : "";
        _levelsStat.SetValue(Number(profile.LevelsModel.LastCompletedLevel)).SetInfo(Translate("[win_saves_levels]"));
        _profileLevelStat.SetValue(Number(profile.ExperienceModel.CurLevel)).SetInfo(Translate("[win_saves_player_level]"));
        _animalPowerStat.SetValue(Number(profile.CampModel.BirdPointModel.MaxBirdPower)).SetInfo(Translate("[animal_power_label]"));
        Recommend(false);
    }

    public void SetDate(int cloudSaveTimestamp) =>
        _saveTime.Content = TimeController.TimestampToDateTime(cloudSaveTimestamp).ToString(Translate("[save_merge_window_date_format]"), CultureInfo.InvariantCulture);

    public void SetAsRecommended(bool isFurther)
    {
        _flagText.Content = Translate(isFurther ? "[win_saves_further]" : "[win_saves_tip]");
        _title.Content = string.Format(CultureInfo.InvariantCulture, Translate("[save_merge_window_most_save_mask]"), Translate(_titleKey));
        Recommend(true);
    }

    void Recommend(bool isBetter)
    {
        _frame.Sprite = isBetter ? Art.ui_card_best : Art.ui_slot;
        (_flag.Active, _recommendedButton.Object.Active, _button.Object.Active) = (isBetter, isBetter, !isBetter);
        foreach (var stat in (SaveMergeStat[])[_levelsStat, _profileLevelStat, _animalPowerStat]) stat.IsBetter = isBetter;
    }

    static string Number(int value) => ResourceItem.Amount(value);

    static string Translate(string key) => LocalizationManager.Instance.Translate(key);
}
