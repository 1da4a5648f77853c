namespace Qel.Vo;

/// <summary>One step of the start. Failures are thrown as exceptions.</summary>
public abstract class GameInitializationStage
{
    /// <summary>Returns false when the start must stop here.</summary>
    public virtual Task<bool> ProcessStage() => Task.FromResult(true);
}
