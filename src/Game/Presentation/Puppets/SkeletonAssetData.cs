namespace Qel.Vo;

/// <summary>The puppet of a type, with the settings for showing it in windows.</summary>
public sealed class SkeletonAssetData(Sprite asset, float scale = 1, Vector2 pivotOffset = default, string defaultAnimation = "idle")
{
    public float Scale { get; } = scale;
    public Vector2 PivotOffset { get; } = pivotOffset;
    public string DefaultAnimation { get; } = defaultAnimation;

    /// <summary>The clips of the puppet. Without any, it stands still in windows.</summary>
    public IReadOnlyDictionary<string, Func<PuppetClip>> Clips { get; init; } = new Dictionary<string, Func<PuppetClip>>();

    public bool IsValid => asset.Exists;

    public Sprite? GetSkeletonDataAsset() => IsValid ? asset : null;

    public Task<Sprite>? GetSkeletonDataAssetAsync() => IsValid ? Task.FromResult(asset) : null;

    public void SetSkeletonAsset(Puppet animation, Action? onComplete = null)
    {
        if (!IsValid) return;
        animation.Sprite = asset;
        onComplete?.Invoke();
    }
}
