namespace Qel.Vo.Data;

/// <summary>How often the player has been told that the meadow is full, and when.</summary>
[Serializable]
public sealed class AnimalFieldLimitTutorialData
{
    int _showCount;
    long _lastShowTime;

    /// <summary>Some days are enough, and not two times on one of them.</summary>
    internal bool IsDue => _showCount < GeneralConfigStorage.Instance.GetGeneralParam("animal_limit_on_field_tutorial_show_max")
        && TimeController.Timestamp - _lastShowTime > GeneralConfigStorage.Instance.GetGeneralParam("animal_limit_on_field_tutorial_show_period");

    /// <summary>He need not be told.</summary>
    internal void Learn() => _showCount = int.MaxValue;

    /// <summary>Counts it if it is due.</summary>
    public bool TryShowTutorial()
    {
        if (!IsDue) return false;
        (_showCount, _lastShowTime) = (_showCount + 1, TimeController.Timestamp);
        return true;
    }
}
