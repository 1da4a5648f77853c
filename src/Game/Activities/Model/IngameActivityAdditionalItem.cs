namespace Qel.Vo.Data;

/// <summary>What one kind of activity saves beyond the others.</summary>
[Serializable]
public class IngameActivityAdditionalItem : IDisposable
{
    public virtual void Dispose() { }
}
