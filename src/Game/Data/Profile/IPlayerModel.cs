namespace Qel.Vo.Common.Data;

public interface IPlayerModel : IDisposable
{
    /// <summary>Runs once for each profile that is installed. False: the model came out of a save.</summary>
    void Init(bool isNewCreatedObject);
}
