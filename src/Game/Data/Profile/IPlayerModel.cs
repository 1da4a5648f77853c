namespace Qel.Vo.Common.Data;

public interface IPlayerModel : IDisposable
{
    /// <summary>Called once when the profile is loaded. isNewCreatedObject is false when the model comes from a save.</summary>
    void Init(bool isNewCreatedObject);
}
