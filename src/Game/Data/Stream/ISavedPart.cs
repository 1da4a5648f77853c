namespace Qel.Vo.Data;

/// <summary>An object that prepares itself before it is saved, and updates itself after all objects have been loaded.</summary>
interface ISavedPart
{
    void BeforeSaving();

    void AfterLoading();
}
