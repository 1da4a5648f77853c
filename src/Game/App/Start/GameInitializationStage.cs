namespace Qel.Vo;

/// <summary>One step of the start. A failure is an exception.</summary>
public abstract class GameInitializationStage
{
    /// <summary>False when the start is to end here.</summary>
    public virtual Task<bool> ProcessStage() => Task.FromResult(true);
}
