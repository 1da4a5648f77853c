namespace Qel.Vo;

/// <summary>Reuses the objects of frequent effects within one place.</summary>
public sealed class VFXPool
{
    readonly Dictionary<VFXType, VFXPoolData> _vfxPools = [];

    public SceneObject SpawnVFX(VFXType vfxType, Vector3 spawnPos)
    {
        if (!_vfxPools.TryGetValue(vfxType, out var pool))
        {
            var path = PathAttributeHelper.PathOf(vfxType);
            if (!Store.Has<VFXPoolElem>(path)) throw new ArgumentException($"No effect is listed as \"{path}\".", nameof(vfxType));
            _vfxPools[vfxType] = pool = new(() => Store.New<VFXPoolElem>(path)!);
        }
        return pool.Spawn(spawnPos);
    }
}
