namespace Qel.Vo;

/// <summary>A data asset with a single instance, loaded from the path that its class names.</summary>
public abstract class DataAssetSingleton<T> where T : DataAssetSingleton<T>
{
    /// <summary>Null only when no asset is listed at that path.</summary>
    public static T Instance => field ??= Load()!;

    static T? Load()
    {
        var asset = PathAttributeHelper.LoadFromResources<T>();
        (asset as IInitable)?.Init();
        return asset;
    }
}
