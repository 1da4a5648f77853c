namespace Qel.Vo.Data;

public interface IExitTimeModel
{
    /// <summary>When the player left that place.</summary>
    int ExitTime { get; }
}
