namespace Qel.Vo.Data;

/// <summary>Wants to be told before it is written and after its whole graph was read.</summary>
interface ISavedPart
{
    void BeforeSaving();

    void AfterLoading();
}
