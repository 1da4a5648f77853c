/*
 * Remembers whether the game was rated, how often the request was shown and on which play day it
 * was last shown, which ApplyShow records.
 */
namespace Qel.Vo.Data;

[Serializable]
public sealed class RateUsModel : IPlayerModel
{
    bool _isRated;
    int _showedCount;
    int _skipPlayDay;

    public bool IsRated { get => _isRated; set => _isRated = value; }
    public int ShowedCount => _showedCount;
    public int SkipPlayDay => _skipPlayDay;

    public void Init(bool isNewCreatedObject)
    {
        // Play days count up from 0, so -1 matches none of them.
        if (isNewCreatedObject) _skipPlayDay = -1;
    }

    public void Dispose() { }

    public void ApplyShow()
    {
        _skipPlayDay = PlayerProfile.Instance.StatisticsModel.PlayDay;
        _showedCount++;
    }
}
