namespace Qel.Vo.Data;

/// <summary>What a save keeps of one field object. Names, types, access and order of the fields are the file format.</summary>
[Serializable]
public abstract class ActorItemData
{
    ulong _uniqueIngameId;

    /// <summary>0 until the object first stands on a field.</summary>
    public ulong Id { get => _uniqueIngameId; set => _uniqueIngameId = value; }

    public abstract Enum CurType { get; }

    public virtual bool IsCurType(Enum? type) => CurType.Equals(type);

    /// <summary>Runs at every placement, of new and of loaded records alike.</summary>
    public virtual void Init()
    {
        if (_uniqueIngameId == 0) _uniqueIngameId = PlayerProfile.Instance.StatisticsModel.GenerateNextIngameId();
    }

    public override string ToString() => $"{GetType().Name} CurType: {CurType} ID: {Id}";
}
