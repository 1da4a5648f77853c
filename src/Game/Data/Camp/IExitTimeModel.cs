namespace Qel.Vo.Data;

public interface IExitTimeModel
{
    /// <summary>When the player left the place, in Unix seconds.</summary>
    int ExitTime { get; }
}
