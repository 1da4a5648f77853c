namespace Qel.Vo.Data;

/// <summary>The saved data of one field object. The names, types, access and order of the fields are a file format.</summary>
[Serializable]
public abstract class ActorItemData
{
    ulong _uniqueIngameId;

    /// <summary>0 until the object is placed on a field for the first time.</summary>
    public ulong Id { get => _uniqueIngameId; set => _uniqueIngameId = value; }

    public abstract Enum CurType { get; }

    public virtual bool IsCurType(Enum? type) => CurType.Equals(type);

    /// <summary>Called each time the object is placed on a field, whether it is new or loaded.</summary>
    public virtual void Init()
    {
        if (_uniqueIngameId == 0) _uniqueIngameId = PlayerProfile.Instance.StatisticsModel.GenerateNextIngameId();
    }

    public override string ToString() => $"{GetType().Name} CurType: {CurType} ID: {Id}";
}
