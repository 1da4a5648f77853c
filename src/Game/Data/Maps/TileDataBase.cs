/*
 * Holds what field and decoration tiles share: types, cell, zone, sort order, cloud flag and
 * locks. The cloud flag and both lock holders are marked as not serialized, so they exist only
 * during play. Locker and LockSync create their objects on first use, so reading them never gives
 * null.
 */
namespace Qel.Vo.Data;

[Serializable]
public class TileDataBase(GlobalEnums.TileType tileType, GlobalEnums.TileSubType subType, GlobalEnums.TileBorderType borderType, Cell cell) : IComparable<TileDataBase>
{
    public GlobalEnums.TileType TileType = tileType;
    public GlobalEnums.TileSubType TileSubType = subType;
    public GlobalEnums.TileBorderType TileBorderType = borderType;
    public Cell position = cell;
    public int TileGroup;
    public bool TileGroupLeader;
    [NonSerialized] protected bool _isUnderCloud;
    [NonSerialized] LockObject? _lock;
    [NonSerialized] Locker? _locker;

    public bool IsBackground => TileType == GlobalEnums.TileType.back_grass;
    public bool IsNotPlayable => TileType == GlobalEnums.TileType.invisible;
    public bool IsUnderClouds => _isUnderCloud;
    public Locker Locker => _locker ??= new();
    public LockObject LockSync { get => _lock ??= new(); set => _lock = value; }

    /// <summary>Sorts by column from left to right, and within a column from top to bottom.</summary>
    public virtual int CompareTo(TileDataBase? other)
    {
        // Null sorts before any tile.
        if (other == null) return 1;
        // The operands are swapped for Y, so (1, 5) comes before (1, 2), and both come before (2,
        // 9).
        return position.X != other.position.X ? position.X.CompareTo(other.position.X) : other.position.Y.CompareTo(position.Y);
    }

    public virtual void SetClouded(bool isClouded) => _isUnderCloud = isClouded;
}
