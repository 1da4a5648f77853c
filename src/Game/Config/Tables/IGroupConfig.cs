namespace Qel.Vo;

/// <summary>A row that belongs to a user group. It replaces rows of the default group that have the same ItemId.</summary>
public interface IGroupConfig
{
    int UserGroup { get; }

    int ItemId { get; }
}
