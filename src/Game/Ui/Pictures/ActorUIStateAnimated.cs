namespace Qel.Vo;

/// <summary>Shows a bird or bug as an animated puppet.</summary>
public sealed class ActorUIStateAnimated(Puppet skeletonUI) : ActorUIStateBase
{
    readonly Puppet _skeletonUI = skeletonUI;

    public override bool IsAbleToActive(Enum type) => Find(type) != null;

    public override void LoadVisual(Enum type)
    {
        if (Find(type) is { } puppet) Show(puppet, puppet.GetSkeletonDataAsset());
    }

    public override async Task LoadVisualAsync(Enum type)
    {
        if (Find(type) is not { } puppet || puppet.GetSkeletonDataAssetAsync() is not { } loading) return;
        var request = ActorUI.Request;
        var picture = await loading;
        if (request == ActorUI.Request) Show(puppet, picture);
    }

    public override void Disable() => _skeletonUI.Object.Active = false;

    public override void SetMaterial(Material material) => _skeletonUI.Material = material;

    public override bool IsLoaded() => _skeletonUI.Object.Active;

    void Show(SkeletonAssetData puppet, Sprite? picture)
    {
        (_skeletonUI.Sprite, _skeletonUI.Clips, _skeletonUI.Clip) = (picture ?? default, puppet.Clips, puppet.Clips[puppet.DefaultAnimation]);
        _skeletonUI.Object.Active = picture != null;
    }

    // Types without an idle animation are shown by their icon instead.
    static SkeletonAssetData? Find(Enum type) =>
        ActorsStorage.Instance.GetStorageData(type) is ActorDynamicStorageData { SkeletonAssetData: { IsValid: true } puppet } && puppet.Clips.ContainsKey(puppet.DefaultAnimation) ? puppet : null;
}
