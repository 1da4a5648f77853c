namespace Qel.Vo.Data;

[Serializable]
public sealed class BirdPointModel
{
    public int MaxBirdPowerBeforeMerge;
    int _maxBirdPower;
    int _birdPoints;

    public static int AnimalPowerToSell => GeneralConfigStorage.Instance.GetGeneralParam("animalpower_to_sell");

    public int BirdPoints { get => _birdPoints; set => _birdPoints = value; }
    public int MaxBirdPower { get => _maxBirdPower; set => _maxBirdPower = Math.Max(_maxBirdPower, value); }
    public bool HaveAnimalPowerToSell => MaxBirdPower >= AnimalPowerToSell;
    public bool UptoAnimalPowerReached => BirdPoints >= GeneralConfigStorage.Instance.GetGeneralParam("upto_animal_power");

    public void Migrate(int birdPoints, int maxBirdPower) => (_birdPoints, _maxBirdPower) = (birdPoints, maxBirdPower);

    public void AddPointsByType(ActorDynamicType dynamicObject) { }

    public void RemovePointsByType(ActorDynamicType dynamicObject) { }
}
