/*
 * Tracks a running total that rises and falls as birds are added and removed, together with a peak
 * that only the BirdPoints and MaxBirdPower setters push up. Changes made through the setters
 * raise events, and the selling check uses the peak, so losing birds does not take that right away
 * again.
 */
namespace Qel.Vo.Data;

/// <summary>The total bird points of one place, and their highest value so far.</summary>
[Serializable]
public sealed class BirdPointModel
{
    public int MaxBirdPowerBeforeMerge;
    int _maxBirdPower;
    int _birdPoints;

    public static int AnimalPowerToSell => GeneralConfigStorage.Instance.GetGeneralParam("animalpower_to_sell");

    public int BirdPoints
    {
        get => _birdPoints;
        set
        {
            // The peak goes first, so its event is raised while BirdPoints still has the old
            // value. With 50 points and a peak of 80, setting 60 changes the points alone, while
            // setting 90 changes both.
            MaxBirdPower = value;
            if (value == _birdPoints) return;
            var old = _birdPoints;
            _birdPoints = value;
            new OnboardingUIConditionUpdateEvent(false).Invoke();
            new BirdPointUpdateEvent(old, value).Invoke();
        }
    }

    /// <summary>The highest number of bird points so far. Lower values are ignored.</summary>
    public int MaxBirdPower
    {
        get => _maxBirdPower;
        set
        {
            if (value <= _maxBirdPower) return;
            var old = _maxBirdPower;
            _maxBirdPower = value;
            new MaxBirdpowerRaisedEvent(value, old).Invoke();
        }
    }

    public bool HaveAnimalPowerToSell => MaxBirdPower >= AnimalPowerToSell;
    public bool UptoAnimalPowerReached => BirdPoints >= GeneralConfigStorage.Instance.GetGeneralParam("upto_animal_power");

    /// <summary>
    /// Writes the fields directly, so no event is raised and the peak is taken as given, even if it
    /// is lower than before.
    /// </summary>
    public void Migrate(int birdPoints, int maxBirdPower) => (_birdPoints, _maxBirdPower) = (birdPoints, maxBirdPower);

    public void AddPointsByType(ActorDynamicType dynamicObject) => BirdPoints += PointsOf(dynamicObject);

    public void RemovePointsByType(ActorDynamicType dynamicObject) => BirdPoints -= PointsOf(dynamicObject);

    /// <summary>
    /// A type without a config is worth 0, so adding or removing it leaves the total as it was and
    /// raises no point event.
    /// </summary>
    internal static int PointsOf(ActorDynamicType type) => ActorConfigStorage.Instance.GetDynamicObject(type)?.Animal_points ?? 0;
}
