namespace Qel.Vo;

/// <summary>Creates the objects of a closed zone.</summary>
[Path("Storage/ZoneStorage")]
public sealed class ZoneStorage : DataAssetSingleton<ZoneStorage>
{
    internal Func<CloudTilesGroup> _cloudTilesGroup = () => new();
    internal Func<bool, UnlockAreaContainer> _unlockAreaContainer = isPremium => new(isPremium);

    public CloudTilesGroup CreateTilesGroup(SceneObject parent)
    {
        var group = _cloudTilesGroup();
        parent.Add(group);
        return group;
    }

    /// <summary>The sign is created inactive, so that it knows its zone before it wakes.</summary>
    public UnlockAreaContainer CreateUnlockAreaContainer(SceneObject parent, CloudTilesGroup group, Vector3 position)
    {
        var sign = _unlockAreaContainer(group.IsPrimeGroup);
        sign.Object.Active = false;
        sign.Object.Position = position;
        parent.Add(sign);
        sign.Init(group);
        sign.Object.Active = true;
        return sign;
    }
}
