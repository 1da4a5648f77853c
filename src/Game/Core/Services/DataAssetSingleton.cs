namespace Qel.Vo;

/// <summary>Data that a designer edits, of which there is one; its class names its path.</summary>
public abstract class DataAssetSingleton<T> where T : DataAssetSingleton<T>
{
    /// <summary>Null only when no asset is listed at the path.</summary>
    public static T Instance => field ??= Load()!;

    static T? Load()
    {
        var asset = PathAttributeHelper.LoadFromResources<T>();
        (asset as IInitable)?.Init();
        return asset;
    }
}
