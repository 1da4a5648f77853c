/*
 * Supplies the share of free and paid cards claimed, as whole percentages of the counts that other
 * code sets. The four counts belong to one level's rewards: they are zeroed whenever a level loads
 * and whenever SetLevel records a new claim level. Init starts listening for level loads and
 * Dispose stops it, so the two belong together.
 */
namespace Qel.Vo.Common.Data;

/// <summary>The number of reward cards that the last level offered, and the number claimed.</summary>
[Serializable]
public sealed class LevelRewardModel : IPlayerModel
{
    int _lastFreeRewardCount;
    int _lastPaidRewardCount;
    int _lastClaimedFreeRewardCount;
    int _lastClaimedPaidRewardCount;
    int _lastRewardClaimLevel;
    int _filmLevel;

    public int LastFreeRewardCount { get => _lastFreeRewardCount; set => _lastFreeRewardCount = value; }
    public int LastPaidRewardCount { get => _lastPaidRewardCount; set => _lastPaidRewardCount = value; }
    public int LastClaimedFreeRewardCount { get => _lastClaimedFreeRewardCount; set => _lastClaimedFreeRewardCount = value; }
    public int LastClaimedPaidRewardCount { get => _lastClaimedPaidRewardCount; set => _lastClaimedPaidRewardCount = value; }

    /// <summary>The won level whose prize for a film was given, until its other prizes are claimed.</summary>
    public int FilmLevel { get => _filmLevel; set => _filmLevel = value; }

    public void Init(bool isNewCreatedObject) => this.On<OnLevelLoaded>(OnLevelLoaded);

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    public void OnLevelLoaded(OnLevelLoaded e) => CleanUp();

    /// <summary>
    /// Starts a new claim level and also clears the film mark, which a level load alone leaves in
    /// place.
    /// </summary>
    public void SetLevel(int newLevel)
    {
        (_lastRewardClaimLevel, _filmLevel) = (newLevel, 0);
        CleanUp();
    }

    /// <summary>
    /// Leaves out the claim level and the film level, so both survive the loading of the next
    /// level.
    /// </summary>
    public void CleanUp() =>
        (_lastFreeRewardCount, _lastPaidRewardCount, _lastClaimedFreeRewardCount, _lastClaimedPaidRewardCount) = (0, 0, 0, 0);

    public int GetFreeClaimRewardPercent() => GetIntPercent(_lastClaimedFreeRewardCount, _lastFreeRewardCount);

    public int GetPaidClaimRewardPercent() => GetIntPercent(_lastClaimedPaidRewardCount, _lastPaidRewardCount);

    /// <summary>
    /// Multiplying first keeps the integer division useful: 1 of 3 gives 100 / 3 = 33, while 1 / 3
    /// would already be 0. When nothing was offered the result is 0, which avoids dividing by zero.
    /// </summary>
    static int GetIntPercent(int claimedItem, int allItem) => allItem < 1 ? 0 : claimedItem * 100 / allItem;
}
