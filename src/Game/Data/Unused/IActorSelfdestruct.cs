namespace Qel.Vo;

public interface IActorSelfdestruct
{
    int MinTime { get; }
    int MaxTime { get; }

    /// <summary>In Unix seconds.</summary>
    int DestroyTime { get; }

    int DestroyInterval { get; }

    void InitDestroyTime();
}
