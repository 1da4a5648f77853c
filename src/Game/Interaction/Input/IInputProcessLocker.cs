namespace Qel.Vo;

/// <summary>Stands on the field without being an actor, and keeps touches from what lies below it.</summary>
public interface IInputProcessLocker
{
    bool IsLocked { get; }
}
