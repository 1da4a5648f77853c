namespace Qel.Vo;

/// <summary>Marks an object on the field that is no actor but keeps touches from the things below it.</summary>
public interface IInputProcessLocker
{
    bool IsLocked { get; }
}
