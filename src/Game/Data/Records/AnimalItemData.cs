namespace Qel.Vo.Data;

[Serializable]
public sealed class AnimalItemData(ActorDynamicType objectType, Vector3 curPos, int startEnergy) : DynamicItemData(objectType, curPos)
{
    int _currentEnergy = startEnergy;
    public int TimeRemainBeforeFill;
    public bool IsInHouse;
    public bool IsAttacking;
    ActorTypeSerialized? _draggedActorType;
    int _nameIndex = -1;

    public AnimalItemData(ActorDynamicType objectType, Vector3 curPos) : this(objectType, curPos, ActorConfigStorage.Instance.GetDynamicObject(objectType)?.StartEnergy ?? 0) { }

    public int CurrentEnergy { get => _currentEnergy; set => _currentEnergy = value; }
    public ActorTypeSerialized? DraggedActorType { get => _draggedActorType; set => _draggedActorType = value; }
    public int NameIndex { get => _nameIndex; set => _nameIndex = value; }
    public DynamicActorConfig? Config => ActorConfigStorage.Instance.GetDynamicObject(ObjectType);
    public int MaxEnergy => Config?.MaxEnergy ?? 0;
    public int AnimalPoint => Config?.Animal_points ?? 0;
    public float AttackRange => 3;

    public int EnergyBeforeLimit(bool forCrystals) => Limit(forCrystals) - _currentEnergy;

    /// <summary>Returns whether the energy is full. Energy bought with crystals has a higher limit.</summary>
    public bool AddEnergy(int amount, bool forCrystals)
    {
        _currentEnergy += amount;
        var limit = Limit(forCrystals && _currentEnergy >= Limit(true));
        if (_currentEnergy < limit)
        {
            LogCategory.Info($"Animal energy after added: {amount}. Current amount: {_currentEnergy}", LogCategory.Category.AI);
            return false;
        }
        _currentEnergy = limit;
        return true;
    }

    public bool TrySubtractEnergy(int amount)
    {
        if (_currentEnergy < amount) return false;
        _currentEnergy -= amount;
        EventLocator.Invoke(new OnSpendBirdEnergyEvent());
        LogCategory.Info($"Animal energy after last subtract: {_currentEnergy}", LogCategory.Category.AI);
        return true;
    }

    int Limit(bool forCrystals) => (forCrystals ? Config?.MaxEnergyForCrystals : Config?.MaxEnergy) ?? 0;
}
