namespace Qel.Vo;

/// <summary>Shows the player's level and the progress to the next one.</summary>
public sealed partial class XPRadialBar : RadialBarBase
{
    const float Long = 258, Short = 92;

    internal bool _updateManually;

    /// <summary>Hides the long bar when there is little room.</summary>
    internal bool IsShort
    {
        set
        {
            _longPart.Active = !value;
            Object.Width(value ? Short : Long);
        }
    }

    static ExperienceModel Experience => PlayerProfile.Instance.ExperienceModel;

    public override void UpdateValues()
    {
        // After the last level, the bar stays full.
        MaxValue = Math.Max(Experience.GetNextLevelExpNeeded(), 1);
        CurrentValue = Experience.IsMaxLevelReached ? MaxValue : Experience.CurLevelExp;
        _lvlText.Content = Experience.CurLevel.ToString(CultureInfo.InvariantCulture);
    }

    protected override void ShowShare(float share)
    {
        _bar.Value = share;
        _progressText.Content = Experience.IsMaxLevelReached ? "" : $"{(int)CurrentVisualValue} / {(int)MaxValue}";
    }

    protected override void OnCreated()
    {
        _widgetButton.Click += () => UIManager.Instance.Show<ExperienceInformationWindow>();
    }

    protected override void OnEnabled()
    {
        if (!_updateManually) UpdateValuesAnimated(immediately: true);
    }
}
