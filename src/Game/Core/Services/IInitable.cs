namespace Qel.Vo;

public interface IInitable
{
    /// <summary>Called once, after a data asset has been loaded.</summary>
    void Init();
}
