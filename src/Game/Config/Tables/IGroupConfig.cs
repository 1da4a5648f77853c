namespace Qel.Vo;

/// <summary>A row of one user group. It replaces the default group's rows with the same ItemId.</summary>
public interface IGroupConfig
{
    int UserGroup { get; }

    int ItemId { get; }
}
