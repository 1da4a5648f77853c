namespace Qel.Vo;

public interface IInitable
{
    /// <summary>Runs once, after a data asset was loaded.</summary>
    void Init();
}
