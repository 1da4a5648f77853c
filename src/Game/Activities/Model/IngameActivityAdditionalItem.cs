namespace Qel.Vo.Data;

/// <summary>Additional saved data of one kind of trip.</summary>
[Serializable]
public class IngameActivityAdditionalItem : IDisposable
{
    public virtual void Dispose() { }
}
