namespace Qel.Vo.Data;

/// <summary>Counts how often the tutorial about the full field was shown, and when last.</summary>
[Serializable]
public sealed class AnimalFieldLimitTutorialData
{
    int _showCount;
    long _lastShowTime;

    /// <summary>True while the tutorial has been shown fewer times than allowed, and long enough ago.</summary>
    internal bool IsDue => _showCount < GeneralConfigStorage.Instance.GetGeneralParam("animal_limit_on_field_tutorial_show_max")
        && TimeController.Timestamp - _lastShowTime > GeneralConfigStorage.Instance.GetGeneralParam("animal_limit_on_field_tutorial_show_period");

    /// <summary>Marks the tutorial as shown often enough.</summary>
    internal void Learn() => _showCount = int.MaxValue;

    /// <summary>When the tutorial is due, counts it and returns true.</summary>
    public bool TryShowTutorial()
    {
        if (!IsDue) return false;
        (_showCount, _lastShowTime) = (_showCount + 1, TimeController.Timestamp);
        return true;
    }
}
