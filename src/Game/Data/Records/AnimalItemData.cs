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

    public int CurrentEnergy { get => _currentEnergy; set => _currentEnergy = value; }
    public ActorTypeSerialized? DraggedActorType { get => _draggedActorType; set => _draggedActorType = value; }
    public int NameIndex { get => _nameIndex; set => _nameIndex = value; }
    public DynamicActorConfig? Config => ActorConfigStorage.Instance.GetDynamicObject(ObjectType);
    public int MaxEnergy => Config?.MaxEnergy ?? 0;
    public int AnimalPoint => Config?.Animal_points ?? 0;
    public float AttackRange => 3;

    public int EnergyBeforeLimit(bool forCrystals) => default;

    public bool AddEnergy(int amount, bool forCrystals) => default;

    public bool TrySubtractEnergy(int amount) => default;
}
